import type { GeolocationPlugin } from '@capacitor/geolocation';
import { facility } from '../facility.ts';
import { fromPlugin } from '../fromPlugin.ts';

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

/** The shopper, or the phone's administrator, does not allow it. */
const refusals = ['OS-PLUG-GLOC-0003', 'OS-PLUG-GLOC-0008'];

const failureOfThePhone = ({ code, message }: { code?: string; message: string }) =>
  refusals.includes(code ?? '') ? new PositionRefused(message) : new Error(message);

const readerOfThePhone = (plugin: GeolocationPlugin): PositionReader => ({
  read: (accuracy) =>
    plugin.getCurrentPosition(accuracy).then(
      ({ coords }) => coords,
      (failure) => Promise.reject(failureOfThePhone(failure)),
    ),
  watch: (accuracy, end) =>
    new Promise((resolve, reject) => {
      const watch = plugin.watchPosition(accuracy, (position, failure) => {
        if (position) return resolve(position.coords);
        stop();
        reject(failureOfThePhone(failure));
      });
      const stop = () => void watch.then((id) => plugin.clearWatch({ id }));
      end.addEventListener('abort', stop);
      if (end.aborted) stop();
    }),
});

/** The page inside an iPhone's shell would ask the shopper a second time, in the name of "localhost". */
export const positionReader = facility<PositionReader>('PositionReader', {
  native: fromPlugin('Geolocation', readerOfThePhone),
  browser: () => (navigator.geolocation ? browserReader : undefined),
});
