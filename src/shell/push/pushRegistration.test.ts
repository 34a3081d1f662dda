import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { tokensOf } from '../../../backend/devices.ts';
import { clearJournal, journal } from '../../../backend/journal.ts';
import { switchCall } from '../../../backend/switches.ts';
import { signIn } from '../../../test/signIn.ts';
import { startPhone } from '../../../test/startPhone.ts';
import { type PushMessaging, PushRefused } from '../../platform/app/pushMessaging.ts';
import { signedInUser } from '../../runtime/calls/session.ts';
import { deviceRegistry } from './deviceRegistry.ts';
import { InitCloudMessagingWrap, renewRegistration } from './pushRegistration.ts';
import { UnregisterDeviceNative, UnregisterDeviceNewPlugin } from './unregister.ts';

const phone = { register: vi.fn(), unregister: vi.fn(), listen: () => () => {} } satisfies PushMessaging;
globalThis.simulatedPhone = { facilities: { PushMessaging: phone } };

const tokens = () => tokensOf(signedInUser.value);
const console = vi.spyOn(globalThis.console, 'debug');
const lines = () => console.mock.calls.map(([line]) => line);

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  console.mockReset();
  phone.register.mockResolvedValue('first');
  phone.unregister.mockResolvedValue(undefined);
  await startPhone();
  await signIn();
});
afterEach(() => void vi.useRealTimers());

const days = (count: number) => vi.setSystemTime(Date.now() + count * 24 * 3_600_000);

test('a token that the phone has changed reaches the back end at the next occasion', async () => {
  await InitCloudMessagingWrap();
  expect(tokens()).toEqual(['first']);
  clearJournal();
  await renewRegistration();
  expect(journal()).toEqual([]);
  phone.register.mockResolvedValue('second');
  await renewRegistration();
  expect(tokens()).toEqual(['second']);
});

test('a registration that failed, or that the back end has lost, is made up for', async () => {
  switchCall(deviceRegistry.RegisterDevice, { status: 500 });
  expect(await InitCloudMessagingWrap()).toEqual({ Token: 'first', Success: false });
  await renewRegistration();
  switchCall(deviceRegistry.RegisterDevice);
  await renewRegistration();
  expect(tokens()).toEqual(['first']);

  const DeviceHardwareId = Object(journal(deviceRegistry.RegisterDevice)[0]?.request).inputs.DeviceHardwareId;
  await deviceRegistry.UnregisterDevice({ ApplicationId: 'Zivrana', DeviceHardwareId });
  await renewRegistration();
  expect(tokens()).toEqual([]);
  days(6);
  await renewRegistration();
  expect(tokens()).toEqual(['first']);
});

test('a shopper who wants no messages is not asked again for some days', async () => {
  phone.register.mockReset().mockRejectedValue(new PushRefused('no'));
  await Promise.all([InitCloudMessagingWrap(), renewRegistration()]);
  await renewRegistration();
  expect(phone.register).toHaveBeenCalledOnce();
  days(6);
  await renewRegistration();
  expect(phone.register).toHaveBeenCalledTimes(2);
});

test('registering ends also when the phone never answers', async () => {
  phone.register.mockReturnValue(new Promise(() => {}));
  phone.unregister.mockReturnValue(new Promise(() => {}));
  const work = Promise.all([InitCloudMessagingWrap(), UnregisterDeviceNative()]);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await work).toMatchObject([
    { Success: false },
    { Success: false, ErrorMessage: 'it took too long' },
  ]);
});

test('the console tells how it went', async () => {
  await InitCloudMessagingWrap();
  expect(lines()).toEqual([
    'Entering CMW Module (register)',
    'Entering RegisterDeviceCM Action',
    'Register device exit:\nSuccess: true\nError: ',
  ]);
  console.mockClear();
  phone.unregister.mockRejectedValue(Object.assign(new Error('no service'), { code: 'GONE' }));
  expect(await UnregisterDeviceNative()).toEqual({
    Success: false,
    ErrorCode: 'GONE',
    ErrorMessage: 'no service',
  });
  switchCall(deviceRegistry.UnregisterDevice, { status: 500 });
  await expect(UnregisterDeviceNewPlugin()).rejects.toThrow('500');
  expect(lines().at(-1)).toMatch(/^Unregister device exit\nSuccess: false\nError: .*500/);
});
