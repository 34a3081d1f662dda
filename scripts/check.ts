import { step } from './step.ts';

/** The format, the types, the lint and the logic tests of what has changed, or of the files that are named. */
const files = process.argv.slice(2);

step('biome', 'check', '--write', '--error-on-warnings', ...files);
step('tsc');
step('tsc', '-p', 'src');
if (files.length) step('vitest', 'related', '--run', ...files);
else step('vitest', 'run', '--changed');
// These read every file, and import none.
step('vitest', 'run', 'scripts');
