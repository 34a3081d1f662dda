import { pushMessaging } from '../../platform/app/pushMessaging.ts';
import { inTime } from '../../runtime/work/inTime.ts';
import { deviceRegistry } from './deviceRegistry.ts';
import { log, outcome } from './pushLog.ts';
import { forgetToken } from './pushToken.ts';
import { ApplicationId, thisDevice } from './thisDevice.ts';

const limit = 5_000;

/** Ends the messages on the phone itself. */
export async function UnregisterDeviceNative() {
  log('Unregistering the device from push messages');
  try {
    await inTime(limit, Promise.resolve((await pushMessaging())?.unregister()));
    return { Success: true, ErrorCode: '', ErrorMessage: '' };
  } catch (failure) {
    const { code = '', message = '' } = failure as { code?: string; message?: string };
    return { Success: false, ErrorCode: String(code), ErrorMessage: message };
  }
}

/** Ends the messages, on the phone and at the back end. Rejects when the back end could not be told. */
export async function UnregisterDeviceNewPlugin(): Promise<void> {
  log('Entering CMW Module (unregister)');
  forgetToken();
  log('Entering UnregisterDeviceCM Action');
  let { ErrorMessage } = await UnregisterDeviceNative();
  const { DeviceHardwareId } = await thisDevice();
  try {
    await deviceRegistry.UnregisterDevice({ ApplicationId, DeviceHardwareId });
  } catch (failure) {
    ErrorMessage = (failure as Error).message;
    throw failure;
  } finally {
    log('Unregister device exit', ...outcome(ErrorMessage));
  }
}
