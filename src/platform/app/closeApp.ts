import { leaveEntries } from '../../runtime/navigation/entries.ts';
import { facility } from '../facility.ts';

/** Ends the app, as phones do after the last press of the back key. */
const appCloser = facility<() => Promise<void>>('AppCloser', {
  native: async () => (await import('@capacitor/app')).App.exitApp,
  browser: () => leaveEntries,
});

export async function closeApp(): Promise<void> {
  await (await appCloser())?.();
}
