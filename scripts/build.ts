import { existsSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { step } from './step.ts';

const { mode } = parseArgs({ options: { mode: { type: 'string', default: 'production' } } }).values;
// Any other name would silently stand for production.
if (!existsSync(`src/settings/${mode}.ts`)) throw new Error(`src/settings has no environment "${mode}"`);
step('vite', 'build', '--mode', mode);
