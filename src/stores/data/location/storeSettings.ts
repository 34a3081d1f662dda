import { storeVariables } from './storeVariables.ts';

const { DomainAddress, DefaultLat, DefaultLong } = storeVariables;

export function SetDomainAddress(domain: string): void {
  DomainAddress.value = domain;
}

export function SetDefaultLocation(Lat: number, Lon: number): void {
  // The answer may leave it out. Then the place from before holds, and not one in the sea.
  if (!Lat && !Lon) return;
  DefaultLat.value = Lat;
  DefaultLong.value = Lon;
}
