import { positionReader } from '../../src/platform/senses/position.ts';
import { noDateTime } from '../../src/runtime/values/dateTime.ts';
import { trace } from '../../src/runtime/work/trace.ts';
import { GetCurrentLocation as readCurrentLocation } from '../../src/stores/data/location/GetCurrentLocation.ts';
import {
  GetIsLocalizationPermissionRejected,
  NativeLocation_dev,
} from '../../src/stores/data/location/permissionMemory.ts';
import { readPosition, rememberPosition } from '../../src/stores/data/location/readPosition.ts';
import { storeVariables } from '../../src/stores/data/location/storeVariables.ts';
import { GetNearestStoresForUser2 } from '../../src/stores/data/nearest/nearestStores.ts';

const { LocationLat, LocationLng, LastMapDistanceCalculate, DomainAddress } = storeVariables;

/** Whether the phone's location is switched on, and whether the phone has answered. */
export const GetIsLocationEnabled = NativeLocation_dev;

export const GetDomainAddress = () => DomainAddress.value;

/** Where the phone was last. */
export const GetLocationFromClientVar = () => ({
  Latitude: LocationLat.value,
  Longtitude: LocationLng.value,
});

export function ClearClientMapVariables(): void {
  LocationLat.value = 0;
  LocationLng.value = 0;
  LastMapDistanceCalculate.value = noDateTime;
}

/** Where the phone is, with the stores around it. Without a position there are none. */
export async function GetCurrentLocation() {
  const location = await readCurrentLocation();
  return { ...location, StoreList: location.hasCurrentLocation ? await GetNearestStoresForUser2() : [] };
}

/** Reads where the phone is. When it does not find out, the last position counts no more; after a refusal it does. */
export async function GetUserLocation(): Promise<void> {
  const isKept = (await readPosition()) || GetIsLocalizationPermissionRejected() || !(await positionReader());
  if (!isKept) rememberPosition({ latitude: 0, longitude: 0 });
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
