import { leaveEntries } from '../../runtime/navigation/entries.ts';
import { Way } from '../../runtime/work/Way.ts';
import { facility } from '../facility.ts';

/** Ends the app, as phones do after the last press of the back key. */
const appCloser = facility<() => Promise<void>>('AppCloser', {
  native: async () => (await import('@capacitor/app')).App.exitApp,
  browser: () => leaveEntries,
});

export const closeApp = (): Way => new Way('outside the app', async () => (await appCloser())?.());
