import type { GeolocationPlugin } from '@capacitor/geolocation';
import { facility } from '../facility.ts';

interface LocationPermission {
  /** "prompt" while nobody has asked the shopper. Asks nothing itself. */
  state(): Promise<PermissionState>;
}

const ofThePage: LocationPermission = {
  state: async () => (await navigator.permissions.query({ name: 'geolocation' })).state,
};

const ofThePhone = (plugin: GeolocationPlugin): LocationPermission => ({
  state: async () => {
    const { location, coarseLocation } = await plugin.checkPermissions();
    // Whoever allows the rough position only has allowed enough to find a store.
    const states = [location, coarseLocation];
    if (states.includes('granted')) return 'granted';
    return states.every((state) => state === 'denied') ? 'denied' : 'prompt';
  },
});

/** Whether the app may know where the phone is. The page inside Android's shell cannot tell. */
export const locationPermission = facility<LocationPermission>('LocationPermission', {
  native: async () => (await import('../nativePlugin.ts')).ofPlugin('Geolocation', ofThePhone),
  browser: () => (navigator.permissions ? ofThePage : undefined),
});
