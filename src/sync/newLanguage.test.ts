import { expect, test } from 'vitest';
import { signIn } from '../../test/signIn.ts';
import { startPhone } from '../../test/startPhone.ts';
import { LanguageChoice } from '../menu/settings/LanguageChoice.ts';
import { LocaleRec } from '../model/commonRecords.ts';
import { LocalCustomer_Set } from '../phoneData/customer/customerActions.ts';
import { tables } from '../phoneData/tables.ts';
import type { Table } from '../runtime/database/table.ts';
import { setLocale } from '../runtime/values/texts.ts';
import { OfflineDataSync_BySyncUnit } from './OfflineDataSync_BySyncUnit.ts';
import { queueIsEmpty, startSyncQueue } from './queue/syncQueue.ts';
import { OfflineDataSycn_InitialOnReady } from './sequences.ts';

startSyncQueue(OfflineDataSync_BySyncUnit);

const newPhone = async () => {
  setLocale('pl-PL');
  await startPhone();
  await LocalCustomer_Set(await signIn());
};

const synchronise = async () => {
  await OfflineDataSycn_InitialOnReady();
  await queueIsEmpty();
};

const chooseEnglish = async () => {
  await new LanguageChoice().choose(LocaleRec({ Code: 'en-001' }));
  await queueIsEmpty();
};

/** Dates tell when a row came. */
const isText = (value: unknown) => typeof value === 'string' && !/^\d{4}-\d\d-\d\d/.test(value);

async function textsIn(table: Table<never>): Promise<string[]> {
  const rows = await table.rows({ limit: -1 });
  return [...new Set(rows.flatMap(Object.values).filter(isText))].sort();
}

const textsByTable = () => Promise.all(tables.map((table) => textsIn(table as never)));

test('a new language reaches every text that the synchronisation has brought', async () => {
  await newPhone();
  await synchronise();
  await chooseEnglish();
  const changed = await textsByTable();

  await newPhone();
  await chooseEnglish();
  await synchronise();
  const english = await textsByTable();
  for (const [at, { name }] of tables.entries())
    expect(changed[at], `the unit that brings ${name} has to say isInLanguage`).toEqual(english[at]);
});
