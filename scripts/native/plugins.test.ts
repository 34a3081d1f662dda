import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { dependencies } from '../../package.json' with { type: 'json' };

const shell = ['@capacitor/core', '@capacitor/android', '@capacitor/ios'] as const;

const packageOf = (name: string) => JSON.parse(readFileSync(`node_modules/${name}/package.json`, 'utf8'));
const mainVersion = (version: string) => version.match(/\d+/)?.[0];

/** Else only the phones' own tools would tell, when the plugins no longer compile. */
test('the shell is of the version that its plugins are made for', () => {
  const plugins = Object.keys(dependencies)
    .map(packageOf)
    .filter(({ capacitor }) => capacitor);
  expect(plugins).not.toEqual([]);
  const wrong = plugins.flatMap(({ name, devDependencies }) =>
    shell
      .filter((part) => mainVersion(devDependencies[part]) !== mainVersion(dependencies[part]))
      .map((part) => `${name} is made for ${part} ${devDependencies[part]}, not ${dependencies[part]}`),
  );
  expect(wrong).toEqual([]);
});
