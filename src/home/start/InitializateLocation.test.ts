/*
 * Checks that an earlier refusal is respected: the position is read only if the phone already
 * reports the permission as granted, and not if it would have to prompt.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { storeVariables } from '../../stores/data/location/storeVariables.ts';
import { InitializateLocation } from './InitializateLocation.ts';

// The simulated phone is a global, so without this it would stay for whatever runs next.
afterEach(() => {
  globalThis.simulatedPhone = undefined;
});

test.each([
  { answer: 'granted', asked: 1 },
  { answer: 'prompt', asked: 0 },
  { answer: 'denied', asked: 0 },
])('after a refusal, a phone that says "$answer" is asked $asked times', async ({ answer, asked }) => {
  await startPhone();
  const read = vi.fn().mockResolvedValue({ latitude: 52.4, longitude: 16.9 });
  const LocationPermission = { state: async () => answer };
  globalThis.simulatedPhone = { facilities: { PositionReader: { read }, LocationPermission } };
  storeVariables.LocationPermissionRejected.value = true;
  await InitializateLocation(new AbortController().signal);
  expect(read).toHaveBeenCalledTimes(asked);
});
