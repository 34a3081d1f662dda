import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import type { Marker } from '../../platform/map/markers.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { StoreMarker } from '../data/storeRecords.ts';

const t = texts({
  'pl-PL': { mine: (name: string) => `Mój sklep: ${name}`, position: 'Tu jesteś' },
  'en-001': { mine: (name: string) => `My store: ${name}`, position: 'You are here' },
});

export const placeOf = ({ Latitude, Longitude }: GeoLocationRec) => ({
  latitude: Latitude,
  longitude: Longitude,
});

export const storeMarker = (store: StoreMarker, isMine: boolean): Marker => ({
  ...placeOf(store),
  id: store.Id,
  label: isMine ? t.mine(store.Name) : store.Name,
  className: isMine ? 'my-store-pin' : 'store-pin',
  width: 40,
  height: 48,
  standsOut: isMine,
});

/** Where the shopper is. */
export const positionMarker = (position: GeoLocationRec): Marker => ({
  ...placeOf(position),
  id: 0,
  label: t.position,
  className: 'my-custom-marker',
  width: 24,
  height: 24,
  standsOut: true,
});
