import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';
import { installPackages, run } from './installPackages.ts';
import { scriptOf } from './step.ts';

/** The browser without its windows: with it the journeys take half the time. */
const shell = 'chromium-headless-shell';
const names = [shell, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

const onThisMachine = () =>
  [process.env.CHROMIUM ?? '', chromium.executablePath()]
    .concat(
      (process.env.PATH ?? '').split(delimiter).flatMap((folder) => names.map((name) => join(folder, name))),
    )
    .find((path) => path && existsSync(path));

/** The browser for the journeys: one that is here, else the system's own package, else Playwright's. */
export function findBrowser(): string {
  const present = onThisMachine();
  if (present) return present;
  console.log('Installing a browser…');
  if (!installPackages(shell) && !installPackages('chromium'))
    run(process.execPath, scriptOf('playwright'), 'install', 'chromium');
  const installed = onThisMachine();
  if (!installed)
    throw new Error('There is no Chromium, and none could be installed. Set CHROMIUM to its path.');
  return installed;
}
