import { readPosition } from './readPosition.ts';

/** Finds out where the phone is, for whoever goes on without it: soon there is an answer, be it 0 and 0. */
export async function GetCurrentLocation() {
  const position = await readPosition(3000, 4000);
  return {
    Latitude: position?.Latitude ?? 0,
    Longtitude: position?.Longitude ?? 0,
    hasCurrentLocation: position !== undefined,
  };
}
