import { facility } from '../facility.ts';

export interface KeepAwake {
  /** From now on the display stays on, or goes off as usual. */
  set(isOn: boolean): Promise<void>;
}

function keepAwakeOfTheBrowser(): KeepAwake {
  let lock: WakeLockSentinel | undefined;
  return {
    set: async (isOn) => {
      await lock?.release();
      lock = isOn ? await navigator.wakeLock.request('screen') : undefined;
    },
  };
}

let browsers: KeepAwake | undefined;

/** Keeps the display from going off by itself. */
export const keepAwake = facility<KeepAwake>('KeepAwake', {
  native: async () => {
    const plugin = await import('@capacitor-community/keep-awake');
    return { set: (isOn) => (isOn ? plugin.KeepAwake.keepAwake() : plugin.KeepAwake.allowSleep()) };
  },
  browser: () => {
    if (navigator.wakeLock) browsers ??= keepAwakeOfTheBrowser();
    return browsers;
  },
});
