import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { vi } from 'vitest';

/** What a plugin's own code for Android offers, as the shell tells it to the page. */
function headerOf(directory: string) {
  const files = readdirSync(directory, { recursive: true, encoding: 'utf8' });
  const file = files.find((name) => /Plugin\.(java|kt)$/.test(name)) ?? '';
  const code = readFileSync(join(directory, file), 'utf8');
  const methods = code.matchAll(/@PluginMethod(\([^)]*\))?[^{(]*(?:void|fun) (\w+)\(/g);
  return {
    name: /@CapacitorPlugin\(\s*name = "(\w+)"/.exec(code)?.[1],
    methods: [
      ...[...methods].map(([, returns, name]) => ({ name, rtype: returns ? 'callback' : 'promise' })),
      // Every plugin inherits these.
      { name: 'addListener', rtype: 'none' },
      { name: 'checkPermissions', rtype: 'promise' },
    ],
  };
}

type Callback = (event: unknown) => void;

/** Plays the native shell around the page. It has the given plugins, and each answers by "Plugin.method". */
export function playNativeShell(packages: string[], answers: Record<string, unknown>) {
  const headers = packages
    .map((name) => `node_modules/${name}/android/src/main`)
    // The app's own.
    .concat('scripts/native/android')
    .map(headerOf);
  const called = vi.fn();
  const callbacks = new Map<string, Callback>();
  const shell = {
    PluginHeaders: headers,
    isNativePlatform: () => true,
    nativePromise: async (plugin: string, method: string, options: unknown) => {
      called(`${plugin}.${method}`, options);
      return answers[`${plugin}.${method}`];
    },
    nativeCallback: (_: string, method: string, options: { eventName?: string }, callback: Callback) => {
      callbacks.set(options.eventName ?? method, callback);
      return '1';
    },
  };
  vi.stubGlobal('androidBridge', {});
  vi.stubGlobal('Capacitor', shell);
  return { shell, headers, called, callbacks };
}
