import { spawnSync } from 'node:child_process';

export const run = (command: string, ...options: string[]) =>
  spawnSync(command, options, { stdio: ['ignore', 'ignore', 'inherit'] }).status === 0;

/** Brings one of the system's own packages, or several, where this may be done without asking. */
export const installPackages = (...names: string[]) =>
  process.getuid?.() === 0 &&
  run('apt-get', 'update') &&
  run('apt-get', 'install', '-y', '--no-install-recommends', ...names);
