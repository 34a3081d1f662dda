/*
 * Installs whichever of the Debian packages are absent, then builds the app and runs its
 * Playwright tests in the WebKit project, passing on extra command-line arguments.
 */
import { spawnSync } from 'node:child_process';
import { installPackages } from './installPackages.ts';
import { step } from './step.ts';

/** As Debian calls them. */
const needed = ['webkit2gtk-driver', 'gir1.2-webkit2-4.1', 'python3-gi', 'xvfb'];

/**
 * A machine without `dpkg` gives a null status, so there every package counts as missing.
 */
const missing = needed.filter((name) => spawnSync('dpkg', ['-s', name]).status !== 0);
if (missing.length) {
  console.log(`Installing ${missing.join(', ')}…`);
  if (!installPackages(...missing))
    throw new Error(`The journeys in WebKit need Linux with these packages of Debian: ${missing.join(', ')}`);
}

step('vite', 'build', '--logLevel', 'warn');
step('playwright', 'test', '--project=webkit', ...process.argv.slice(2));
