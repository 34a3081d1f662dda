import { positionReader } from '../../platform/senses/position.ts';
import { NullDateTime } from '../../runtime/values/dateTime.ts';
import { trace } from '../../runtime/work/trace.ts';
import type { LocalMapsStore2Rec } from '../../store/content/LocalMapsStore2.ts';
import { GetCurrentLocation } from './location/GetCurrentLocation.ts';
import { GetIsLocalizationPermissionRejected } from './location/permissionMemory.ts';
import { readPosition, rememberPosition } from './location/readPosition.ts';
import { storeVariables } from './location/storeVariables.ts';
import { GetNearestStoresForUser2 } from './nearest/nearestStores.ts';

// What the stores offer to other modules, and nobody in the app asks for at present.

const { LocationLat, LocationLng, LastMapDistanceCalculate, DomainAddress } = storeVariables;

export const GetDomainAddress = () => DomainAddress.value;

/** Where the phone was last. */
export const GetLocationFromClientVar = () => ({
  Latitude: LocationLat.value,
  Longtitude: LocationLng.value,
});

export function ClearClientMapVariables(): void {
  LocationLat.value = 0;
  LocationLng.value = 0;
  LastMapDistanceCalculate.value = NullDateTime;
}

/** Reads where the phone is. When it does not find out, the last position counts no more; after a refusal it does. */
export async function GetUserLocation(): Promise<void> {
  const isKept = (await readPosition()) || GetIsLocalizationPermissionRejected() || !(await positionReader());
  if (!isKept) rememberPosition({ latitude: 0, longitude: 0 });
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

/** Makes room for the store list on a screen with a native map below the page, or gives the room back. */
export function OldMapFix(IsShowList: boolean): void {
  trace('OldMapFix', String(IsShowList));
  const height = IsShowList ? '0px' : '100vh';
  for (const layout of document.querySelectorAll<HTMLElement>('.native-map-layout'))
    Object.assign(layout.style, { minHeight: height, height });
  for (const placeholder of document.querySelectorAll<HTMLElement>('.map-fix'))
    placeholder.style.height = height;
}
