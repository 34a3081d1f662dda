import { globSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

/** A function that says it gives a way: "export function upTo(…): Way". */
const givesWay = /export (?:function|const) (\w+)(?:<[^>]*>)?(?: = )?\((?:[^()]|\([^()]*\))*\): Way\b/g;

test('the lint knows every function that gives a way', () => {
  const [, names = ''] = /callee <: r"(.+)"/.exec(readFileSync('scripts/lint/lostWay.grit', 'utf8')) ?? [];
  const known = new RegExp(`^${names}$`);
  const found = globSync('src/**/*.{ts,tsx}').flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(givesWay)].map(([, name = '']) => name),
  );
  expect(found).toContain('upTo');
  expect(found.filter((name) => !known.test(name))).toEqual([]);
});
