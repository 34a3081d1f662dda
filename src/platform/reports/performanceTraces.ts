import type { FirebasePerformancePlugin } from '@capacitor-firebase/performance';
import { facility } from '../facility.ts';
import { fromPlugin } from '../fromPlugin.ts';

/** Measures how long the app's work takes on shoppers' phones. */
export interface PerformanceTraces {
  start(name: string): Promise<void>;
  stop(name: string): Promise<void>;
}

export const performanceTraces = facility<PerformanceTraces>('PerformanceTraces', {
  native: fromPlugin('FirebasePerformance', (plugin: FirebasePerformancePlugin) => ({
    start: (traceName) => plugin.startTrace({ traceName }),
    stop: (traceName) => plugin.stopTrace({ traceName }),
  })),
});
