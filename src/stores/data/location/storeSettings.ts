import { storeVariables } from './storeVariables.ts';

const { DomainAddress, DefaultLat, DefaultLong, Coordinates_Max, Coordinates_Min } = storeVariables;

export function SetDomainAddress(domain: string): void {
  DomainAddress.value = domain;
}

export function SetDefaultLocation(Lat: number, Lon: number): void {
  // The answer may leave the place out: 0 and 0 would lie in the sea.
  if (!Lat && !Lon) return;
  DefaultLat.value = Lat;
  DefaultLong.value = Lon;
}

/** Keeps the range of the stores' regions, for the chain's other modules. */
export function SetRangeCoordinates(Max: number, Min: number): void {
  Coordinates_Max.value = Max;
  Coordinates_Min.value = Min;
}
