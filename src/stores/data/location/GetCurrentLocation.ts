import { readPosition } from './readPosition.ts';

/** Finds out where the phone is. Without a position, the answer is 0 and 0. */
export async function GetCurrentLocation() {
  const position = await readPosition();
  return {
    Latitude: position?.Latitude ?? 0,
    Longtitude: position?.Longitude ?? 0,
    hasCurrentLocation: position !== undefined,
  };
}
