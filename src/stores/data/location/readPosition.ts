import type { GeoLocationRec } from '../../../model/stores/GeoLocationRec.ts';
import { type Position, PositionRefused, positionReader } from '../../../platform/senses/position.ts';
import { GetIsLocalizationPermissionRejected, noteRefusal } from './permissionMemory.ts';
import { storeVariables } from './storeVariables.ts';

const { LocationLat, LocationLng } = storeVariables;

/** Whoever learns where the phone is says so here: the map and the nearest stores go by it. */
export function rememberPosition({ latitude, longitude }: Position): GeoLocationRec {
  LocationLat.value = latitude;
  LocationLng.value = longitude;
  return { Latitude: latitude, Longitude: longitude };
}

/**
 * Reads where the phone is, and remembers it. A refusal is remembered too: then nobody is asked again.
 * Undefined when there is no position to be had; the last known one stays.
 */
export async function readPosition(timeout = 3000): Promise<GeoLocationRec | undefined> {
  if (GetIsLocalizationPermissionRejected()) return undefined;
  try {
    const reader = await positionReader();
    const position = await reader?.read({ timeout, maximumAge: 3000 });
    return position && rememberPosition(position);
  } catch (failure) {
    if (failure instanceof PositionRefused) noteRefusal();
    return undefined;
  }
}
