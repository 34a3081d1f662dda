import { NullDateTime } from '../../../runtime/values/dateTime.ts';
import { storeVariables } from './storeVariables.ts';

const { LocationLat, LocationLng, LastMapDistanceCalculate } = storeVariables;

export const GetLocationFromClientVar = () => ({
  Latitude: LocationLat.value,
  Longtitude: LocationLng.value,
});

export function ClearClientMapVariables(): void {
  LocationLat.value = 0;
  LocationLng.value = 0;
  LastMapDistanceCalculate.value = NullDateTime;
}
