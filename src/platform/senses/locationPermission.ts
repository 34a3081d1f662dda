import { facility } from '../facility.ts';

interface LocationPermission {
  /** "prompt" while nobody has asked the shopper. Asks nothing itself. */
  state(): Promise<PermissionState>;
}

const ofThePage: LocationPermission = {
  state: async () => (await navigator.permissions.query({ name: 'geolocation' })).state,
};

/** Whether the app may know where the phone is. */
export const locationPermission = facility<LocationPermission>('LocationPermission', {
  native: async () => ofThePage,
  browser: () => (navigator.permissions ? ofThePage : undefined),
});
