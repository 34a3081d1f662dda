import { expect, test, vi } from 'vitest';
import { playNativeShell } from '../../../test/nativeShell.ts';

const answers: Record<string, unknown> = {
  'Geolocation.checkPermissions': { location: 'denied', coarseLocation: 'granted' },
  'Geolocation.getCurrentPosition': { coords: { latitude: 52.4, longitude: 16.9 } },
  'SmsReader.listen': { message: 'Twój kod: 482913\nFA+9qCX9VSu' },
};
const { called, callbacks } = playNativeShell(['@capacitor/geolocation'], answers);

test('the code comes out of its SMS', async () => {
  const { smsReader } = await import('./smsReader.ts');
  const reader = await smsReader();
  const left = new AbortController();
  expect(await reader?.listen(left.signal)).toMatchObject({ success: true, code: '482913' });
  const error = { code: 'TIMEOUT', message: 'no message came' };
  answers['SmsReader.listen'] = Promise.reject(error);
  expect(await reader?.listen(left.signal)).toEqual({ success: false, code: '', error });
});

test('the phone says where it is, or that it may not', async () => {
  const { locationPermission } = await import('./locationPermission.ts');
  const { positionReader, PositionRefused } = await import('./position.ts');
  expect(await (await locationPermission())?.state()).toBe('granted');
  const reader = await positionReader();
  const accuracy = { timeout: 1000, maximumAge: 0 };
  expect(await reader?.read(accuracy)).toMatchObject({ latitude: 52.4 });

  const position = reader?.watch(accuracy, new AbortController().signal);
  await vi.waitFor(() => expect(callbacks.has('watchPosition')).toBe(true));
  const refusal = { code: 'OS-PLUG-GLOC-0003', message: 'denied' };
  (callbacks.get('watchPosition') as (...outcome: unknown[]) => void)(null, refusal);
  await expect(position).rejects.toBeInstanceOf(PositionRefused);
  await vi.waitFor(() => expect(called).toHaveBeenLastCalledWith('Geolocation.clearWatch', { id: '1' }));
});
