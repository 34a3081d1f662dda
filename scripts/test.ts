import { findBrowser } from './findBrowser.ts';
import { step } from './step.ts';

step('tsc');
step('biome', 'ci', '--error-on-warnings');
step('vitest', 'run');
step('vite', 'build', '--logLevel', 'warn');
process.env.CHROMIUM = findBrowser();
step('playwright', 'test', ...process.argv.slice(2));
