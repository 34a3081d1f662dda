import { facility } from '../facility.ts';

/** Ends the app, as Android phones do after the last press of the back key. Others have no such thing. */
const appCloser = facility<() => Promise<void>>('AppCloser', {
  native: async () => (await import('@capacitor/app')).App.exitApp,
});

export async function closeApp(): Promise<void> {
  await (await appCloser())?.();
}
