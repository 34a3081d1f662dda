import { readPosition } from './readPosition.ts';

/** Reads where the phone is, for callers that can go on without it: after four seconds the answer is 0 and 0. */
export async function GetCurrentLocation() {
  const position = await readPosition(3000, 4000);
  return {
    Latitude: position?.Latitude ?? 0,
    Longtitude: position?.Longitude ?? 0,
    hasCurrentLocation: position !== undefined,
  };
}
