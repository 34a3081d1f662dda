/** A native source: what a plugin of the shell offers, if the app was packaged with it. */
export const fromPlugin =
  <Plugin, T>(name: string, make: (plugin: Plugin) => T) =>
  async (): Promise<T | undefined> =>
    (await import('./nativePlugin.ts')).ofPlugin(name, make);
