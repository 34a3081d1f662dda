import { storeVariables } from './storeVariables.ts';

const { DomainAddress, DefaultLat, DefaultLong } = storeVariables;

export function SetDomainAddress(domain: string): void {
  DomainAddress.value = domain;
}

export function SetDefaultLocation(Lat: number, Lon: number): void {
  // The answer may leave the place out: 0 and 0 would lie in the sea.
  if (!Lat && !Lon) return;
  DefaultLat.value = Lat;
  DefaultLong.value = Lon;
}
