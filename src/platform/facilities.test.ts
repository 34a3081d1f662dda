import { readdirSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { expect, test, vi } from 'vitest';
import { phone } from '../../device/phone.ts';
import packageFile from '../../package.json' with { type: 'json' };

const declared = vi.hoisted(() => new Map<string, { native?: unknown; browser?: unknown }>());
vi.mock('./facility.ts', () => ({
  isNativeShell: false,
  facility: (name: string, sources = {}) => declared.set(name, sources),
}));

const description = readFileSync('src/platform/README.md', 'utf8');
const rows = [...description.matchAll(/^\| `(\w+)` .*/gm)].map(([row]) =>
  row.split('|').map((cell) => cell.trim()),
);

test('the table says what each facility uses', async () => {
  const files = readdirSync('src/platform', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!test)\.ts$/.test(file) && file !== 'facility.ts')
    .filter((file) => /= facility[<(]/.test(readFileSync(`src/platform/${file}`, 'utf8')));
  for (const file of files) await import(/* @vite-ignore */ resolve('src/platform', file));

  const found = [...declared].map(([name, { native, browser }]) => ({
    name: `\`${name}\``,
    native: native !== undefined,
    browser: browser !== undefined,
    simulated: name in phone.facilities,
  }));
  const described = rows.map(([, name = '', android, , browser, simulated]) => ({
    name,
    native: android !== '-',
    browser: browser !== '-',
    simulated: simulated !== '-',
  }));
  expect(described).toEqual(found.sort((a, b) => a.name.localeCompare(b.name)));
});

test('the table names every plugin', () => {
  const isPlugin = (name: string) =>
    'capacitor' in JSON.parse(readFileSync(`node_modules/${name}/package.json`, 'utf8'));
  const unnamed = Object.keys(packageFile.dependencies).filter(
    (name) => isPlugin(name) && !description.includes(`\`${name}\``),
  );
  expect(unnamed).toEqual([]);
});
