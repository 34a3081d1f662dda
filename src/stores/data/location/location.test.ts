import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { startPhone } from '../../../../test/startPhone.ts';
import { PositionRefused } from '../../../platform/senses/position.ts';
import { GetCurrentLocation } from './GetCurrentLocation.ts';
import {
  isLocationAllowed,
  NativeLocation_dev,
  SetIsLocalizationPermissionRejected,
} from './permissionMemory.ts';
import { storeVariables } from './storeVariables.ts';

const { LocationLat, LocationLng, LocationPermissionRejected } = storeVariables;
const read = vi.fn();
const state = vi.fn();
const isSwitchedOn = vi.fn();
const nowhere = { Latitude: 0, Longtitude: 0, hasCurrentLocation: false };

beforeEach(async () => {
  vi.resetAllMocks();
  await startPhone();
  globalThis.simulatedPhone = {
    facilities: { PositionReader: { read }, LocationPermission: { state, isSwitchedOn } },
  };
});
afterEach(() => {
  globalThis.simulatedPhone = undefined;
  vi.useRealTimers();
});

test('a position is given and remembered', async () => {
  read.mockResolvedValue({ latitude: 52.4, longitude: 16.9 });
  expect(await GetCurrentLocation()).toEqual({ Latitude: 52.4, Longtitude: 16.9, hasCurrentLocation: true });
  expect([LocationLat.value, LocationLng.value]).toEqual([52.4, 16.9]);
});

test('after a refusal the phone is not asked again, until the memory is cleared', async () => {
  LocationLat.value = 52.4;
  read.mockRejectedValue(new PositionRefused('no'));
  expect(await GetCurrentLocation()).toEqual(nowhere);
  expect(await GetCurrentLocation()).toEqual(nowhere);
  expect(read).toHaveBeenCalledOnce();
  expect(LocationLat.value).toBe(52.4);
  SetIsLocalizationPermissionRejected(false);
  await GetCurrentLocation();
  expect(read).toHaveBeenCalledTimes(2);
});

test('a phone that does not find itself in time has refused nothing', async () => {
  read.mockRejectedValue(new Error('time-out'));
  expect(await GetCurrentLocation()).toEqual(nowhere);
  expect(LocationPermissionRejected.value).toBe(false);
});

test('the app does not wait long for the shopper’s permission, and a late answer counts', async () => {
  vi.useFakeTimers();
  const { promise, resolve } = Promise.withResolvers<object>();
  read.mockReturnValue(promise);
  const location = GetCurrentLocation();
  await vi.advanceTimersByTimeAsync(5000);
  expect(await location).toEqual(nowhere);
  resolve({ latitude: 52.4, longitude: 16.9 });
  await vi.waitFor(() => expect(LocationLat.value).toBe(52.4));
});

describe('whether the phone may be located', () => {
  test.each([
    { isOn: true, permission: 'granted', isAllowed: true },
    { isOn: true, permission: 'prompt', isAllowed: true },
    { isOn: true, permission: 'denied', isAllowed: false },
    { isOn: false, permission: 'granted', isAllowed: false },
    { isOn: undefined, permission: 'granted', isAllowed: false },
  ])('location on: $isOn, permission: $permission', async ({ isOn, permission, isAllowed }) => {
    if (isOn === undefined) isSwitchedOn.mockRejectedValue(new Error('no answer'));
    else isSwitchedOn.mockResolvedValue(isOn);
    state.mockResolvedValue(permission);
    expect(await isLocationAllowed()).toBe(isAllowed);
    expect(await NativeLocation_dev()).toEqual({
      IsNativePluginInstalled: isOn === true,
      IsGPSEnabled: isOn !== undefined,
    });
  });
});
