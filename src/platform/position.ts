import { facility } from './facility.ts';

export interface Position {
  latitude: number;
  longitude: number;
}

interface Accuracy {
  /** How long the phone may take, and how old a known position may be, in milliseconds. */
  timeout: number;
  maximumAge: number;
  enableHighAccuracy?: boolean;
}

export interface PositionReader {
  /** Reads the position once. Rejects with `PositionRefused` when the shopper does not allow it. */
  read(accuracy: Accuracy): Promise<Position>;
}

export class PositionRefused extends Error {
  override name = 'PositionRefused';
}

const browserReader: PositionReader = {
  read: (accuracy) =>
    new Promise((resolve, reject) => {
      const fail = ({ code, message, PERMISSION_DENIED }: GeolocationPositionError) =>
        reject(code === PERMISSION_DENIED ? new PositionRefused(message) : new Error(message));
      navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), fail, accuracy);
    }),
};

/** The native shell's page reads the position like any page. */
export const positionReader = facility<PositionReader>('PositionReader', {
  native: async () => browserReader,
  browser: () => (navigator.geolocation ? browserReader : undefined),
});
