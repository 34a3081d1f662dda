import { Capacitor, registerPlugin } from '@capacitor/core';

const registered = new Map<string, unknown>();

/**
 * Gives what `make` makes of a plugin of the native shell; undefined where the app was packaged without it. No async
 * function may answer the plugin itself: it would look for a `then` in it, which the plugin takes for a call of the
 * phone.
 */
export function ofPlugin<Plugin, T>(name: string, make: (plugin: Plugin) => T): T | undefined {
  if (!Capacitor.isPluginAvailable(name)) return undefined;
  if (!registered.has(name)) registered.set(name, registerPlugin(name));
  return make(registered.get(name) as Plugin);
}
