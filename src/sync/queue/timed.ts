import { performanceTraces } from '../../platform/reports/performanceTraces.ts';
import { background } from '../../runtime/work/run.ts';

/** Tells the phone's recorder, if there is one, where a unit begins or ends. */
const record = (moment: 'start' | 'stop', name: string) =>
  background('performance trace', async () => (await performanceTraces())?.[moment](`${name}_MainSyncUnit`));

/** Times the work under a name; without a name it only does it. */
export async function timed<T>(name: string | undefined, work: () => Promise<T>): Promise<T> {
  if (!name) return work();
  record('start', name);
  try {
    return await work();
  } finally {
    record('stop', name);
  }
}
