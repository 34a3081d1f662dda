import type { GeoLocationRec } from '../../../model/stores/GeoLocationRec.ts';
import { type Position, PositionRefused, positionReader } from '../../../platform/senses/position.ts';
import { inTime } from '../../../runtime/work/inTime.ts';
import { GetIsLocalizationPermissionRejected, noteRefusal } from './permissionMemory.ts';
import { storeVariables } from './storeVariables.ts';

const { LocationLat, LocationLng } = storeVariables;

/** Whoever learns where the phone is says so here: the map and the nearest stores go by it. */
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
 * Reads where the phone is, and remembers it. A refusal is remembered too: then nobody is asked again.
 * Undefined when there is no position to be had; the last known one stays.
 *
 * The phone's time runs only while it looks for itself. `patience` runs also while it asks the shopper, who may leave
 * that question open. An answer that comes later is still remembered.
 */
export async function readPosition(timeout = 3000, patience = 30_000): Promise<GeoLocationRec | undefined> {
  if (GetIsLocalizationPermissionRejected()) return undefined;
  return inTime(patience, locate(timeout)).catch(() => undefined);
}
