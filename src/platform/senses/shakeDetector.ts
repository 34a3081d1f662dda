import { facility } from '../facility.ts';

export interface ShakeDetector {
  /** Calls back for every shake. Returns a function that ends it. */
  watch(onShake: () => void): () => void;
  /** Some phones ask the shopper first, and only after a tap. */
  allow?(): Promise<unknown>;
}

/** How hard the phone has to be moved, in metres per second squared. Walking stays well below. */
const hard = 15;
/** How many milliseconds pass at least from one shake to the next. Each goes to and fro. */
const shortest = 250;

const browserDetector: ShakeDetector = {
  watch(onShake) {
    let last = 0;
    const notice = ({ acceleration, timeStamp }: DeviceMotionEvent) => {
      const { x, y, z } = acceleration ?? {};
      if (Math.hypot(x ?? 0, y ?? 0, z ?? 0) < hard || timeStamp - last < shortest) return;
      last = timeStamp;
      onShake();
    };
    addEventListener('devicemotion', notice);
    return () => removeEventListener('devicemotion', notice);
  },
  allow: async () => (DeviceMotionEvent as { requestPermission?(): Promise<string> }).requestPermission?.(),
};

/** The native shell's page feels the phone's movements like any page. */
export const shakeDetector = facility<ShakeDetector>('ShakeDetector', {
  native: async () => browserDetector,
  browser: () => ('DeviceMotionEvent' in globalThis ? browserDetector : undefined),
});
