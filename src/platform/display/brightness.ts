import { facility } from '../facility.ts';

export interface Brightness {
  /** From 0 to 1; -1 while the phone decides. */
  get(): Promise<number>;
  set(brightness: number): Promise<void>;
}

/** How bright the phone's display is. No browser can change it. */
export const brightness = facility<Brightness>('Brightness', {
  native: async () => {
    const { ScreenBrightness } = await import('@capacitor-community/screen-brightness');
    return {
      get: async () => (await ScreenBrightness.getBrightness()).brightness,
      set: (brightness) => ScreenBrightness.setBrightness({ brightness }),
    };
  },
});
