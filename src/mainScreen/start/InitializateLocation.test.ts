/*
 * Checks when a remembered refusal keeps the app from reading the position. A refusal by the phone
 * is dropped once the phone says "granted", whereas the shopper's own refusal holds whatever the
 * phone says.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import {
  noteRefusal,
  SetIsLocalizationPermissionRejected,
} from '../../stores/data/location/permissionMemory.ts';
import { InitializateLocation } from './InitializateLocation.ts';

// The simulated phone is global and would otherwise reach into the next test.
afterEach(() => {
  globalThis.simulatedPhone = undefined;
});

test.each([
  { refusal: 'the phone', answer: 'granted', asked: 1 },
  { refusal: 'the phone', answer: 'prompt', asked: 0 },
  { refusal: 'the phone', answer: 'denied', asked: 0 },
  { refusal: 'the shopper', answer: 'granted', asked: 0 },
])('after a refusal by $refusal, a phone that says "$answer" is asked $asked times', async (row) => {
  const { refusal, answer, asked } = row;
  await startPhone();
  const read = vi.fn().mockResolvedValue({ latitude: 52.4, longitude: 16.9 });
  const LocationPermission = { state: async () => answer };
  globalThis.simulatedPhone = { facilities: { PositionReader: { read }, LocationPermission } };
  // The two kinds of refusal are remembered through different functions, and only the first can be
  // undone by the phone's answer.
  if (refusal === 'the phone') noteRefusal();
  else SetIsLocalizationPermissionRejected(true);
  await InitializateLocation(new AbortController().signal);
  expect(read).toHaveBeenCalledTimes(asked);
});
