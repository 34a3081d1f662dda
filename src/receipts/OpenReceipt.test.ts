import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { customerOf } from '../../backend/customers/customers.ts';
import { purchasesOf } from '../../backend/receipts/purchases.ts';
import { switchCall } from '../../backend/switches.ts';
import { deliver } from '../../test/deliver.ts';
import { signIn } from '../../test/signIn.ts';
import { phoneSession, startPhone } from '../../test/startPhone.ts';
import type { Documents } from '../platform/files/documents.ts';
import { GetReceipt_DownloadFile } from './GetReceipt_DownloadFile.ts';
import { OpenReceipt } from './OpenReceipt.ts';

const documents = { save: vi.fn(), open: vi.fn(), removeAll: vi.fn() } satisfies Documents;
const keyOf = (ReceiptsId: string) => ({ ReceiptsId, IsArchive: true, FiscalDateFromMainLIst: '' });
let ids: string[];

beforeEach(async () => {
  vi.resetAllMocks();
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
  await opened.DownloadReceiptsPdfClick();
  const [name, content] = documents.save.mock.calls[0] ?? [];
  expect(name).toBe(`${ids[0]}.pdf`);
  expect(new TextDecoder().decode(content)).toMatch(/^%PDF-1.*%%EOF\n$/s);
  expect(documents.open.mock.calls).toEqual([[`file:///${ids[0]}.pdf`]]);
  expect(opened.isDownloading.value).toBe(false);
  expect(opened.IsDetailsError.value).toBe(false);
});

test.each([
  { name: 'an empty file', fail: () => deliver(GetReceipt_DownloadFile, {}) },
  { name: 'no answer', fail: () => switchCall(GetReceipt_DownloadFile, { status: 500 }) },
  { name: 'a phone without a viewer', fail: () => documents.open.mockRejectedValue(new Error('no viewer')) },
])('$name is told, until another receipt is opened', async ({ fail }) => {
  const opened = new OpenReceipt();
  opened.open(keyOf(ids[0] ?? ''));
  fail();
  await opened.DownloadReceiptsPdfClick();
  expect(opened.IsDetailsError.value).toBe(true);
  expect(opened.isDownloading.value).toBe(false);
  opened.close();
  opened.open(keyOf(ids[1] ?? ''));
  expect(opened.IsDetailsError.value).toBe(false);
});

test('a download that ends after another receipt was opened leaves that one alone', async () => {
  const opened = new OpenReceipt();
  opened.open(keyOf(ids[0] ?? ''));
  switchCall(GetReceipt_DownloadFile, { status: 500, delay: 20 });
  const failing = opened.DownloadReceiptsPdfClick();
  opened.open(keyOf(ids[1] ?? ''));
  switchCall(GetReceipt_DownloadFile, { delay: 60 });
  const second = opened.DownloadReceiptsPdfClick();
  await failing;
  expect(opened.IsDetailsError.value).toBe(false);
  expect(opened.isDownloading.value).toBe(true);
  switchCall(GetReceipt_DownloadFile);
  await second;
  expect(documents.save.mock.calls.map(([name]) => name)).toEqual([`${ids[1]}.pdf`]);
});
