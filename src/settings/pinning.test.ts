/*
 * Checks that pinning.json covers the hosts that the settings name.
 */
import { expect, test } from 'vitest';
import pinning from './pinning.json' with { type: 'json' };
import { environment as preProduction } from './preProduction.ts';
import { environment as production } from './production.ts';
import { environment as qa } from './qa.ts';
import { settings } from './settings.ts';

/**
 * Only the host is compared, without scheme or path.
 */
const hostsOfTheApp = [production, preProduction, qa]
  .map(({ backEnd }) => backEnd)
  .concat(production.leafletViewer.script, settings.privacyPolicy)
  .map((address) => new URL(address).host);

test.each(hostsOfTheApp)('the certificates of %s are pinned', (host) => {
  const own = pinning.find((one) => one.host === host);
  // A host without an entry fails here; the loop below would pass over it.
  expect(own?.pins).toHaveLength(3);
  // 32 bytes in Base64: 43 characters and one `=`.
  for (const pin of own?.pins ?? []) expect(pin).toMatch(/^sha256\/[A-Za-z0-9+/]{43}=$/);
});
