import { expect, test } from 'vitest';
import pinning from './pinning.json' with { type: 'json' };
import { environment as preProduction } from './preProduction.ts';
import { environment as production } from './production.ts';
import { environment as qa } from './qa.ts';

test.each([production, preProduction, qa])('the certificates of $backEnd are pinned', ({ backEnd }) => {
  const own = pinning.find(({ host }) => host === new URL(backEnd).host);
  expect(own?.pins).toHaveLength(3);
  for (const pin of own?.pins ?? []) expect(pin).toMatch(/^sha256\/[A-Za-z0-9+/]{43}=$/);
});
