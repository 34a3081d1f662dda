import type { GeolocationPlugin } from '@capacitor/geolocation';
import { facility } from '../facility.ts';
import { fromPlugin } from '../fromPlugin.ts';

interface LocationPermission {
  /** "prompt" as long as the shopper has not been asked. This does not ask. */
  state(): Promise<PermissionState>;
  /** Whether the phone finds its position at all, for any app. */
  isSwitchedOn(): Promise<boolean>;
}

const ofThePage: LocationPermission = {
  state: async () => (await navigator.permissions.query({ name: 'geolocation' })).state,
  // A browser does not tell.
  isSwitchedOn: async () => true,
};

/** The plugin tells the phone's switch only by this failure. */
const isSwitchedOff = 'OS-PLUG-GLOC-0007';

const ofThePhone = (plugin: GeolocationPlugin): LocationPermission => ({
  state: async () => {
    const { location, coarseLocation } = await plugin.checkPermissions();
    // The rough position is enough to find a store.
    const states = [location, coarseLocation];
    if (states.includes('granted')) return 'granted';
    return states.every((state) => state === 'denied') ? 'denied' : 'prompt';
  },
  isSwitchedOn: () =>
    plugin.checkPermissions().then(
      () => true,
      (failure) => {
        if (failure.code !== isSwitchedOff) throw failure;
        return false;
      },
    ),
});

/** Whether the app may know where the phone is. The page inside Android's shell cannot tell. */
export const locationPermission = facility<LocationPermission>('LocationPermission', {
  native: fromPlugin('Geolocation', ofThePhone),
  browser: () => (navigator.permissions ? ofThePage : undefined),
});
