import { PositionRefused, positionReader } from '../../platform/position.ts';
import { storeVariables } from './storeVariables.ts';

const { LocationLat, LocationLng, LocationPermissionRejected } = storeVariables;

const nowhere = { Latitude: 0, Longtitude: 0, hasCurrentLocation: false };

/** Reads where the phone is, and remembers it. A shopper who has refused is not asked again. */
export async function GetCurrentLocation() {
  const reader = LocationPermissionRejected.value ? undefined : await positionReader();
  if (!reader) return nowhere;
  try {
    const { latitude, longitude } = await reader.read({ timeout: 3000, maximumAge: 3000 });
    LocationLat.value = latitude;
    LocationLng.value = longitude;
    return { Latitude: latitude, Longtitude: longitude, hasCurrentLocation: true };
  } catch (failure) {
    if (failure instanceof PositionRefused) LocationPermissionRejected.value = true;
    return nowhere;
  }
}
