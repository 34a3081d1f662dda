import { Capacitor, registerPlugin } from '@capacitor/core';

const registered = new Map<string, unknown>();

/**
 * Makes something of a plugin of the native shell; undefined where the app was packaged without it. The plugin
 * itself must not be the answer of an async function: whatever is asked of it, `then` too, is a call of the phone.
 */
export function ofPlugin<Plugin, T>(name: string, make: (plugin: Plugin) => T): T | undefined {
  if (!Capacitor.isPluginAvailable(name)) return undefined;
  if (!registered.has(name)) registered.set(name, registerPlugin(name));
  return make(registered.get(name) as Plugin);
}
