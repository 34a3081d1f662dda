/*
 * Tests `readSubmittedForm` from the calls to the finished labels and texts. Before each test a
 * phone is started, a customer signed in and one store saved; `read` then delivers a ticket and
 * flattens the fields into "label: text" lines. The cases cover the language, hidden fields, a
 * missing store and a repeating parent topic.
 */
import { beforeEach, expect, test } from 'vitest';
import { deliver } from '../../../test/deliver.ts';
import { signIn } from '../../../test/signIn.ts';
import { startPhone } from '../../../test/startPhone.ts';
import { Language } from '../../model/configuration/Language.ts';
import { LocalMapsStore2 } from '../../phoneData/content/LocalMapsStore2.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { TicketsRec } from '../ticketRecords.ts';
import { ItemsRec } from '../topics/topicRecords.ts';
import { readSubmittedForm } from './readSubmittedForm.ts';
import { GetSubmittedParentItem, GetSubmittedTicket } from './submittedFormCalls.ts';

beforeEach(async () => {
  await startPhone();
  await signIn('Anna');
  // The code matches the `StoreCode` sent in the first test, which expects the store's city and
  // street instead of the code.
  await LocalMapsStore2.create({
    StoreId: 1,
    Code: '1001',
    City: 'Warszawa',
    Street: 'Polna 1',
    IsActive: true,
  });
});

async function read(ItemsId: number, sent: Partial<TicketsRec>) {
  deliver(GetSubmittedTicket, { Response: TicketsRec({ Id: 1, ItemsId, ...sent }) });
  const fields = await readSubmittedForm({ ItemId: ItemsId, Ticket_ID: '1' });
  return fields.map(({ label, text }) => `${label}: ${text}`);
}

test('a sent form shows the fields of its topic, in the present language', async () => {
  Zivrana.LanguageId.value = Language.EN;
  const sent = { StoreCode: '1001', WhyamIcontactingBOK: 'Produkty', Batchnumber: 'L2417B', Finenumber: '7' };
  const fields = await read(122, { ...sent, Date: '2026-06-28', EmailAddress: 'anna@poczta.pl' });
  // Cuts at the first ": " and skips its two characters, so `Store: Warszawa, Polna 1` becomes
  // `Warszawa, Polna 1`.
  const names = fields.map((field) => field.slice(field.indexOf(': ') + 2));
  expect(names.slice(0, 3)).toEqual(['Products', 'Packed products', 'Warszawa, Polna 1']);
  expect(names).toEqual(expect.arrayContaining(['L2417B', 'anna@poczta.pl']));
  expect(names).not.toContain('7');
});

// Comparing the whole list also proves that empty lines for reason, report and store are left out.
test('a form about a first topic, without a store, begins with what was entered', async () => {
  expect(await read(5, { CustomerName: 'Anna' })).toEqual(['Imię: Anna']);
});

// The parent of topic 5 is 12, and asking for the parent of 12 gives 12 again. The walk upwards
// has to stop there, leaving one line with that name.
test('a topic that the back end names again and again is shown once', async () => {
  deliver(GetSubmittedParentItem, { Response: ItemsRec({ Id: 12, Name_PL: 'Produkty pakowane' }) });
  expect((await read(5, {})).filter((field) => field.endsWith('pakowane'))).toHaveLength(1);
});
