import type { FirebasePerformancePlugin } from '@capacitor-firebase/performance';
import { facility } from '../facility.ts';

/** Measures how long the app's work takes on shoppers' phones. */
export interface PerformanceTraces {
  start(name: string): Promise<void>;
  stop(name: string): Promise<void>;
}

export const performanceTraces = facility<PerformanceTraces>('PerformanceTraces', {
  native: async () => {
    const { ofPlugin } = await import('../nativePlugin.ts');
    return ofPlugin('FirebasePerformance', (plugin: FirebasePerformancePlugin) => ({
      start: (traceName) => plugin.startTrace({ traceName }),
      stop: (traceName) => plugin.stopTrace({ traceName }),
    }));
  },
});
