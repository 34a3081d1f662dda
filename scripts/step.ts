import { spawnSync } from 'node:child_process';

/** Where each tool's own script stands among the packages. */
const tools = {
  biome: '@biomejs/biome/bin/biome',
  cap: '@capacitor/cli/bin/capacitor',
  knip: 'knip/bin/knip.js',
  playwright: '@playwright/test/cli.js',
  tsc: 'typescript/bin/tsc',
  vite: 'vite/bin/vite.js',
  vitest: 'vitest/vitest.mjs',
};

/**
 * Node runs a tool's own script. What stands in `node_modules/.bin` starts on Windows only through a shell, which would
 * read the options anew.
 */
export const scriptOf = (tool: keyof typeof tools): string => `node_modules/${tools[tool]}`;

/** Runs a tool of the project's packages, and ends everything when it fails. */
export function step(tool: keyof typeof tools, ...options: string[]): void {
  const { status, error } = spawnSync(process.execPath, [scriptOf(tool), ...options], { stdio: 'inherit' });
  if (error) throw new Error(`${tool} does not start`, { cause: error });
  if (status !== 0) process.exit(status ?? 1);
}
