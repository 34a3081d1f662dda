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
 * Whether the phone lets the app know its position. The first output says so, against its name; the second
 * says that the phone has answered.
 */
export async function NativeLocation_dev() {
  try {
    const state = await (await locationPermission())?.state();
    return {
      IsNativePluginInstalled: state !== undefined && state !== 'denied',
      IsGPSEnabled: state !== undefined,
    };
  } catch (failure) {
    trace('NativeLocation_dev', 'the phone does not tell', failure);
    return { IsNativePluginInstalled: false, IsGPSEnabled: false };
  }
}
