import { step } from './step.ts';

step('vite', 'build', ...process.argv.slice(2));
