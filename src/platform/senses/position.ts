import { facility } from '../facility.ts';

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
  /** Keeps the phone finding its position until the signal comes, and ends with the first outcome. */
  watch(accuracy: Accuracy, end: AbortSignal): Promise<Position>;
}

export class PositionRefused extends Error {
  override name = 'PositionRefused';

  /** The simulated phone stands in another window, which has a class of its own. */
  static override [Symbol.hasInstance](failure: unknown): boolean {
    return (failure as Error | undefined)?.name === 'PositionRefused';
  }
}

const failureOf = ({ code, message, PERMISSION_DENIED }: GeolocationPositionError) =>
  code === PERMISSION_DENIED ? new PositionRefused(message) : new Error(message);

const browserReader: PositionReader = {
  read: (accuracy) =>
    new Promise((resolve, reject) => {
      const fail = (error: GeolocationPositionError) => reject(failureOf(error));
      navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), fail, accuracy);
    }),
  watch: (accuracy, end) =>
    new Promise((resolve, reject) => {
      const stop = () => navigator.geolocation.clearWatch(watch);
      const fail = (error: GeolocationPositionError) => {
        // A watch that begins with a failure would go on asking in vain.
        stop();
        reject(failureOf(error));
      };
      const watch = navigator.geolocation.watchPosition(({ coords }) => resolve(coords), fail, accuracy);
      end.addEventListener('abort', stop);
      if (end.aborted) stop();
    }),
};

/** The native shell's page reads the position like any page. */
export const positionReader = facility<PositionReader>('PositionReader', {
  native: async () => browserReader,
  browser: () => (navigator.geolocation ? browserReader : undefined),
});
