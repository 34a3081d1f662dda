import { facility } from '../facility.ts';

/** Measures how long the app's work takes on shoppers' phones. */
export interface PerformanceTraces {
  start(name: string): Promise<void>;
  stop(name: string): Promise<void>;
}

export const performanceTraces = facility<PerformanceTraces>('PerformanceTraces');
