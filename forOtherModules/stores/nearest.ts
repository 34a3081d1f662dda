import { LocalMapsStore2, type LocalMapsStore2Rec } from '../../src/phoneData/content/LocalMapsStore2.ts';
import { GetCurrentLocation } from '../../src/stores/data/location/GetCurrentLocation.ts';
import { storeVariables } from '../../src/stores/data/location/storeVariables.ts';
import { CalculateDistance } from '../../src/stores/data/nearest/CalculateDistance.ts';
import { GetNearestStoresForUser2 } from '../../src/stores/data/nearest/nearestStores.ts';

export const CalculateDistance2 = (Lat1: number, Lng1: number, Lat2: number, Lng2: number) =>
  CalculateDistance({ lat: Lat1, lon: Lng1 }, { lat: Lat2, lon: Lng2 });

/** The active stores of a region of level 4 or 6; for any other level, all of them. */
export function GetStoresByLevel(L_level = 0, L_value = 0): Promise<LocalMapsStore2Rec[]> {
  const region = L_level === 4 ? { L4: L_value } : L_level === 6 ? { L6: L_value } : {};
  const limit = storeVariables.SQLMaxRecords.value || -1;
  return LocalMapsStore2.rows({ where: { IsActive: true, ...region }, limit });
}

/** Finds out first where the phone is, unless the caller has just done so. */
export async function GetNearestStoresForUser(Count = 5, hasCurrentLocation = false) {
  if (!hasCurrentLocation) await GetCurrentLocation();
  return GetNearestStoresForUser2(Count);
}

interface Radius {
  /** Of the regions: 4 for whole degrees, 6 for tenths of them. */
  Level: number;
  /** The number of the region in the middle. */
  Coordinates: number;
  /** How many regions further the radius reaches, in every direction. */
  Scale: number;
  Stores: readonly LocalMapsStore2Rec[];
}

/** The stores in the regions around one. A level without regions narrows nothing. */
export function FilterStoresInRadius({ Level, Coordinates, Scale, Stores }: Radius): LocalMapsStore2Rec[] {
  const regions = { 4: { column: 'L4', width: 100 }, 6: { column: 'L6', width: 1000 } } as const;
  const region = regions[Level as keyof typeof regions];
  if (!region) return [...Stores];
  // A region's number is made of its latitude and its longitude.
  const away = (code: number) => [
    Math.floor(code / region.width) - Math.floor(Coordinates / region.width),
    (code % region.width) - (Coordinates % region.width),
  ];
  return Stores.filter((store) => away(store[region.column]).every((steps) => Math.abs(steps) <= Scale));
}
