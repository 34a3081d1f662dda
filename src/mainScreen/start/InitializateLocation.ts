/*
 * Settles the location when the main screen starts. It begins with the active store, then brings
 * the remembered refusal in line with the phone's present permission, and asks the phone unless a
 * refusal still stands. A feature toggle chooses between a single reading and a watch that gets
 * the abort signal of the screen.
 */
import { GetLocalFeatureToggleValue } from '../../common/toggles/GetLocalFeatureToggleValue.ts';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { PositionRefused, positionReader } from '../../platform/senses/position.ts';
import { GetCurrentLocation } from '../../stores/data/location/GetCurrentLocation.ts';
import {
  forgetRefusal,
  GetIsLocalizationPermissionRejected,
  noteRefusal,
} from '../../stores/data/location/permissionMemory.ts';
import { rememberPosition } from '../../stores/data/location/readPosition.ts';
import { SetLocationInClientVarFromActiveStore } from '../../stores/data/location/SetLocationInClientVarFromActiveStore.ts';
import { CheckLocationServices } from './CheckLocationServices.ts';

const accuracy = { timeout: 15_000, maximumAge: 15_000, enableHighAccuracy: true };

/** Finds out where the phone is: once, or again and again until the main screen is left. */
export async function InitializateLocation(left: AbortSignal): Promise<void> {
  await SetLocationInClientVarFromActiveStore();
  // Has to come before the next check: a permission granted since the last refusal would otherwise
  // go unnoticed.
  if (await CheckLocationServices()) forgetRefusal();
  if (GetIsLocalizationPermissionRejected()) return;
  if (!GetLocalFeatureToggleValue(FeatureToggle.WatchLocation)) {
    await GetCurrentLocation();
    return;
  }
  const reader = await positionReader();
  // Without a reader the whole chain is skipped. Failures end here, and one that is no refusal
  // leaves the memory as it is, so the next start asks again.
  await reader?.watch(accuracy, left).then(rememberPosition, (failure) => {
    if (failure instanceof PositionRefused) noteRefusal();
  });
}
