import { findBrowser } from './findBrowser.ts';
import { step } from './step.ts';

const options = process.argv.slice(2);

// A named journey runs without the other checks.
if (!options.some((option) => option.includes('.spec.ts'))) {
  step('tsc');
  // The app does without Node, and without what only new browsers have. These types lack both.
  step('tsc', '-p', 'src');
  step('biome', 'ci', '--error-on-warnings');
  step('knip');
  step('vitest', 'run');
}
step('vite', 'build', '--logLevel', 'warn');
process.env.CHROMIUM = findBrowser();
step('playwright', 'test', '--project=chromium', ...options);
