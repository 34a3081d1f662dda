import { locationPermission } from '../../../platform/senses/locationPermission.ts';
import { trace } from '../../../runtime/work/trace.ts';
import { storeVariables } from './storeVariables.ts';

const { LocationPermissionRejected } = storeVariables;

export const GetIsLocalizationPermissionRejected = () => LocationPermissionRejected.value;

/** With False, the shopper is asked again when a position is wanted next. */
export function SetIsLocalizationPermissionRejected(IsLocalisationPermissionRejected: boolean): void {
  LocationPermissionRejected.value = IsLocalisationPermissionRejected;
}

/**
 * Whether the phone finds its position, and lets the app know it. The first output says so, against its name;
 * the second says that the phone has answered.
 */
export async function NativeLocation_dev() {
  try {
    const permission = await locationPermission();
    const isOn = await permission?.isSwitchedOn();
    const state = isOn ? await permission?.state() : undefined;
    return {
      IsNativePluginInstalled: isOn === true && state !== 'denied',
      IsGPSEnabled: permission !== undefined,
    };
  } catch (failure) {
    trace('NativeLocation_dev', 'the phone does not tell', failure);
    return { IsNativePluginInstalled: false, IsGPSEnabled: false };
  }
}
