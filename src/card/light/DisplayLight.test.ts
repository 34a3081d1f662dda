import { afterEach, expect, test, vi } from 'vitest';
import { isInFront } from '../../platform/app/appEvents.ts';
import { DisplayLight } from './DisplayLight.ts';

let brightness = 0.4;
let isKeptOn = false;
globalThis.simulatedPhone = {
  facilities: {
    Brightness: {
      get: async () => brightness,
      set: async (wanted: number) => {
        brightness = wanted;
      },
    },
    KeepAwake: {
      set: async (isOn: boolean) => {
        isKeptOn = isOn;
      },
    },
  },
};
const expectDisplay = (...display: [number, boolean]) =>
  vi.waitFor(() => expect([brightness, isKeptOn]).toEqual(display));

afterEach(() => {
  brightness = 0.4;
  isInFront.value = true;
});

test('after two codes in a row, the brightness from before both is restored', async () => {
  const [first, second] = [new DisplayLight(), new DisplayLight()];
  first.BrightnessON();
  first.BrightnessON();
  first.BrightnessOFF();
  second.BrightnessON();
  await expectDisplay(1, true);
  second.BrightnessOFF();
  await expectDisplay(0.4, false);
});

test('the brightness is restored while the shopper is in another app', async () => {
  const light = new DisplayLight();
  light.BrightnessON();
  await expectDisplay(1, true);
  isInFront.value = false;
  await expectDisplay(0.4, false);
  isInFront.value = true;
  await expectDisplay(1, true);
  light.BrightnessOFF();
  await expectDisplay(0.4, false);
});

test('the brightness that the shopper has set stays, before and after the code', async () => {
  const light = new DisplayLight();
  const expectLeftAlone = async () => {
    brightness = 0.7;
    light.BrightnessOFF();
    await new Promise((resolve) => setTimeout(resolve));
    await expectDisplay(0.7, false);
  };
  await expectLeftAlone();
  brightness = 0.4;
  light.BrightnessON();
  await expectDisplay(1, true);
  light.BrightnessOFF();
  await expectDisplay(0.4, false);
  await expectLeftAlone();
});
