import type { GeoLocationRec } from '../../../model/stores/GeoLocationRec.ts';
import { type Position, PositionRefused, positionReader } from '../../../platform/senses/position.ts';
import { inTime } from '../../../runtime/work/inTime.ts';
import { GetIsLocalizationPermissionRejected, noteRefusal } from './permissionMemory.ts';
import { storeVariables } from './storeVariables.ts';

const { LocationLat, LocationLng } = storeVariables;

/** Keeps the position for the map and the nearest stores. */
export function rememberPosition({ latitude, longitude }: Position): GeoLocationRec {
  LocationLat.value = latitude;
  LocationLng.value = longitude;
  return { Latitude: latitude, Longitude: longitude };
}

async function locate(timeout: number): Promise<GeoLocationRec | undefined> {
  try {
    const reader = await positionReader();
    const position = await reader?.read({ timeout, maximumAge: 3000 });
    return position && rememberPosition(position);
  } catch (failure) {
    if (failure instanceof PositionRefused) noteRefusal();
    return undefined;
  }
}

/**
 * Reads where the phone is, and remembers it. After a refusal it does not ask again. Undefined when there is no
 * position; the last known one stays.
 *
 * `timeout` limits how long the phone looks for itself; `patience` also how long it waits for the shopper's
 * permission. An answer that comes later is still remembered.
 */
export async function readPosition(timeout = 3000, patience = 30_000): Promise<GeoLocationRec | undefined> {
  if (GetIsLocalizationPermissionRejected()) return undefined;
  return inTime(patience, locate(timeout)).catch(() => undefined);
}
