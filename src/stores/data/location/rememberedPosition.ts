import { storeVariables } from './storeVariables.ts';

const { LocationLat, LocationLng } = storeVariables;

export const GetLocationFromClientVar = () => ({
  Latitude: LocationLat.value,
  Longtitude: LocationLng.value,
});
