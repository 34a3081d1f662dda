import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';

/** A rule for one class alone: "  .card {", also in a list of such. */
const ownRule = /^ {2}\.([\w-]+)(?:,| \{)$/gm;

// Sheets come with the screens that need them: of two rules for a class, the one that came later would win.
test('no class has rules of its own in two style sheets', () => {
  const sheets = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.css'),
  );
  const sheetsOf = Map.groupBy(
    sheets.flatMap((sheet) => {
      const names = [...readFileSync(join('src', sheet), 'utf8').matchAll(ownRule)].map(
        ([, name = '']) => name,
      );
      return [...new Set(names)].map((name) => ({ name, sheet }));
    }),
    ({ name }) => name,
  );
  const shared = [...sheetsOf.values()].filter((rules) => rules.length > 1);
  expect(
    shared.map((rules) => `.${rules[0]?.name} in ${rules.map(({ sheet }) => sheet).join(' and ')}`),
  ).toEqual([]);
});
