import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';
import { expect, test } from 'vitest';
import packageFile from '../package.json' with { type: 'json' };

const { default: _, ...environments } = packageFile.imports['#environment'];

test.each(Object.entries(environments))('a build for %s takes %s', (mode, file) => {
  // Every build also has the condition "production", and the first name that fits counts.
  const options = ['-C', mode, '-C', 'production', '-p', 'require.resolve("#environment")'];
  expect(spawnSync(process.execPath, options, { encoding: 'utf8' }).stdout.trim()).toBe(resolve(file));
});
