import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import { PositionRefused, positionReader } from '../../platform/position.ts';
import { storeVariables } from './storeVariables.ts';

const { LocationLat, LocationLng, LocationPermissionRejected } = storeVariables;

/**
 * Reads where the phone is, and remembers it. A refusal is remembered too: then nobody is asked again.
 * Undefined when there is no position to be had; the last known one stays.
 */
export async function readPosition(timeout = 3000): Promise<GeoLocationRec | undefined> {
  if (LocationPermissionRejected.value) return undefined;
  try {
    const reader = await positionReader();
    const position = await reader?.read({ timeout, maximumAge: 3000 });
    if (!position) return undefined;
    LocationLat.value = position.latitude;
    LocationLng.value = position.longitude;
    return { Latitude: position.latitude, Longitude: position.longitude };
  } catch (failure) {
    if (failure instanceof PositionRefused) LocationPermissionRejected.value = true;
    return undefined;
  }
}
