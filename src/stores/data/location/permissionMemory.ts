import { locationPermission } from '../../../platform/senses/locationPermission.ts';
import { trace } from '../../../runtime/work/trace.ts';
import { storeVariables } from './storeVariables.ts';

const { IsLocationUnwanted, LocationPermissionRejected } = storeVariables;

/** Whether the position must not be read: the shopper does not want it, or the phone has refused it. */
export const GetIsLocalizationPermissionRejected = () =>
  IsLocationUnwanted.value || LocationPermissionRejected.value;

/** The shopper's own word. With False, the phone is asked again when a position is wanted next. */
export function SetIsLocalizationPermissionRejected(IsLocalisationPermissionRejected: boolean): void {
  IsLocationUnwanted.value = IsLocalisationPermissionRejected;
  LocationPermissionRejected.value = false;
}

/** The phone has refused the position. */
export function noteRefusal(): void {
  LocationPermissionRejected.value = true;
}

/** The phone's refusal may have been taken back in its settings. What the shopper does not want stays unwanted. */
export function forgetRefusal(): void {
  LocationPermissionRejected.value = false;
}

/**
 * `IsNativePluginInstalled` says, against its name, whether the phone's location is switched on. `IsGPSEnabled` says that
 * the phone has answered.
 */
export async function NativeLocation_dev() {
  try {
    const isOn = await (await locationPermission())?.isSwitchedOn();
    return { IsNativePluginInstalled: isOn === true, IsGPSEnabled: isOn !== undefined };
  } catch (failure) {
    trace('NativeLocation_dev', 'the phone does not tell', failure);
    return { IsNativePluginInstalled: false, IsGPSEnabled: false };
  }
}

/** Whether the app may know where the phone is: location is on, and neither the shopper nor the phone forbids it. */
export async function isLocationAllowed(): Promise<boolean> {
  if (GetIsLocalizationPermissionRejected()) return false;
  if (!(await NativeLocation_dev()).IsNativePluginInstalled) return false;
  const permission = await locationPermission();
  return (await permission?.state().catch(() => 'denied')) !== 'denied';
}
