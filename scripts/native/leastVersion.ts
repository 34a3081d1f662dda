import { resolveConfig } from 'vite';

/** The oldest version of a browser that the app is built for. What shows the page on a phone needs to be as new. */
export async function leastVersion(browser: 'chrome' | 'safari'): Promise<string> {
  const { build } = await resolveConfig({}, 'build');
  const targets = [build.target].flat().map(String);
  const found = targets.find((target) => target.startsWith(browser));
  if (!found) throw new Error(`vite.config.ts names no ${browser} among its targets`);
  return found.slice(browser.length);
}
