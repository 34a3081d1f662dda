import { readdirSync, readFileSync } from 'node:fs';
import { join, normalize, sep } from 'node:path';
import { expect, test } from 'vitest';

/** The rooms of the app, from the ground up: each imports only from those before it. */
const rooms = [
  ...['runtime', 'platform', 'model', 'settings', 'screens'],
  ...['phoneData', 'common', 'stores/data', 'sync'],
  ...['theme', 'components', 'shell'],
  ...['notifications', 'stores', 'service', 'receipts', 'offers', 'card'],
  ...['household', 'onboarding', 'lottery', 'menu', 'mainScreen'],
];
const imported = /(?:from|import)\s*\(?\s*'(\.[^']+)'/g;

const roomOf = (file: string) =>
  rooms.filter((room) => file.startsWith(`${room}/`)).sort((a, b) => b.length - a.length)[0];

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((file) => file.replaceAll(sep, '/'))
  .filter((file) => /\.tsx?$/.test(file));

test('every import leads down', () => {
  const against = files.flatMap((file) => {
    if (!file.includes('/') || file.endsWith('.test.ts')) return [];
    const own = roomOf(file);
    if (!own) return [`${file} stands in no room of the list`];
    const targets = [...readFileSync(join('src', file), 'utf8').matchAll(imported)].map(([, target = '']) =>
      normalize(join(file, '..', target)).replaceAll(sep, '/'),
    );
    return targets
      .filter((target) => rooms.indexOf(roomOf(target) ?? '') > rooms.indexOf(own))
      .map((target) => `${file} imports ${target}`);
  });
  expect(against).toEqual([]);
});

test('the app uses nothing of what is only for other modules', () => {
  const uses = (file: string) => /forOtherModules|'zivrana\//.test(readFileSync(join('src', file), 'utf8'));
  expect(files.filter(uses)).toEqual([]);
});

test('every flow of screens says what draws it', () => {
  const views = readFileSync('src/views.ts', 'utf8');
  expect(readdirSync('src/screens').filter((flow) => !views.includes(`./screens/${flow}`))).toEqual([]);
});
