import { findBrowser } from './findBrowser.ts';
import { step } from './step.ts';

step('tsc');
// The app itself runs where there is no Node, and in browsers that lack what is new.
step('tsc', '-p', 'src');
step('biome', 'ci', '--error-on-warnings');
step('knip');
step('vitest', 'run');
step('vite', 'build', '--logLevel', 'warn');
process.env.CHROMIUM = findBrowser();
step('playwright', 'test', ...process.argv.slice(2));
