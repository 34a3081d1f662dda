import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { customerOf } from '../../backend/customers/customers.ts';
import { purchasesOf } from '../../backend/receipts/purchases.ts';
import { switchCall } from '../../backend/switches.ts';
import { deliver } from '../../test/deliver.ts';
import { signIn } from '../../test/signIn.ts';
import { phoneSession, startPhone } from '../../test/startPhone.ts';
import type { Documents } from '../platform/files/documents.ts';
import { feedbackMessage } from '../runtime/work/feedback.ts';
import { GetReceipt_DownloadFile } from './GetReceipt_DownloadFile.ts';
import { OpenReceipt } from './OpenReceipt.ts';

const documents = { save: vi.fn(), open: vi.fn(), removeAll: vi.fn() } satisfies Documents;
const keyOf = (ReceiptsId: string) => ({ ReceiptsId, IsArchive: false, FiscalDateFromMainLIst: '' });
let ids: string[];

beforeEach(async () => {
  vi.resetAllMocks();
  documents.open.mockResolvedValue(undefined);
  documents.save.mockImplementation(async (name: string) => `file:///${name}`);
  globalThis.simulatedPhone = { facilities: { Documents: documents } };
  await startPhone();
  await signIn();
  ids = purchasesOf(customerOf(phoneSession())).map(({ id }) => id);
});
afterEach(() => {
  globalThis.simulatedPhone = undefined;
});

test('a receipt is saved as a PDF and opened', async () => {
  const opened = new OpenReceipt();
  opened.open(keyOf(ids[0] ?? ''));
  await (await opened.DownloadReceiptsPdfClick())?.take();
  const [name, content] = documents.save.mock.calls[0] ?? [];
  expect(name).toBe(`${ids[0]}.pdf`);
  expect(new TextDecoder().decode(content)).toMatch(/^%PDF-1.*%%EOF\n$/s);
  expect(documents.open.mock.calls).toEqual([[`file:///${ids[0]}.pdf`]]);
  expect(feedbackMessage.value).toBeUndefined();
});

test.each([
  { name: 'an empty file', fail: () => deliver(GetReceipt_DownloadFile, {}) },
  { name: 'no answer', fail: () => switchCall(GetReceipt_DownloadFile, { status: 500 }) },
  { name: 'a phone without a viewer', fail: () => documents.open.mockRejectedValue(new Error('no viewer')) },
])('$name is told of the file, and leaves the receipt on show', async ({ fail }) => {
  const opened = new OpenReceipt();
  opened.open(keyOf(ids[0] ?? ''));
  fail();
  const way = await opened.DownloadReceiptsPdfClick();
  expect((await way?.take()) ?? way).toMatchObject({ aim: { text: expect.stringContaining('PDF') } });
  expect(opened.IsDetailsError.value).toBe(false);
});
