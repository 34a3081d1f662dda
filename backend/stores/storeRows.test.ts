/*
 * Compares the store rows, one JSON object to a line, with the packaged file of each of four
 * environments, which all hold the same stores.
 */
import { expect, test } from 'vitest';
import { storeRows } from './storeRows.ts';

// `vitest run backend/stores -u` writes the files anew.
test.each(['Dev', 'QA', 'PreProd', 'Prod'])(
  'the app is packaged with the stores there are: %s',
  async (environment) => {
    const content = `[\n${storeRows.map((row) => JSON.stringify(row)).join(',\n')}\n]\n`;
    await expect(content).toMatchFileSnapshot(`../../src/settings/stores/Stores_${environment}.json`);
  },
);
