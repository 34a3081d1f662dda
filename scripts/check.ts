import { step } from './step.ts';

/** The types, the lint and the logic tests of what has changed, or of the files that are named. */
const files = process.argv.slice(2);

step('tsc');
step('tsc', '-p', 'src');
step('biome', 'check', '--error-on-warnings', ...files);
if (files.length) step('vitest', 'related', '--run', ...files);
else step('vitest', 'run', '--changed');
