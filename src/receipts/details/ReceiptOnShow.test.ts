import { beforeEach, expect, test, vi } from 'vitest';
import { customerOf } from '../../../backend/customers/customers.ts';
import { journal } from '../../../backend/journal.ts';
import { type Purchase, purchasesOf } from '../../../backend/receipts/purchases.ts';
import { switchCall } from '../../../backend/switches.ts';
import { deliver } from '../../../test/deliver.ts';
import { signIn } from '../../../test/signIn.ts';
import { phoneSession, startPhone } from '../../../test/startPhone.ts';
import { inGrosze } from '../../common/amountText.ts';
import { ReceiptDetailsDTORec } from '../../model/receipts/ReceiptDetailsDTORec.ts';
import { ServiceResponseRec } from '../../model/ServiceResponseRec.ts';
import { DataActionGetCustomerSupportLink } from './DataActionGetCustomerSupportLink.ts';
import { DataActionGetReceiptProducts } from './DataActionGetReceiptProducts.ts';
import { ReceiptOnShow } from './ReceiptOnShow.ts';

const Loading = vi.fn();
const ErrorHandler = vi.fn();
const keyOf = ({ id, fiscalDate }: Purchase) => ({
  ReceiptsId: id,
  IsArchive: false,
  FiscalDateFromMainLIst: fiscalDate,
});

let one: ReturnType<typeof keyOf>;
let other: ReturnType<typeof keyOf>;

beforeEach(async () => {
  vi.resetAllMocks();
  await startPhone();
  await signIn();
  [one, other] = purchasesOf(customerOf(phoneSession())).map(keyOf) as [typeof one, typeof one];
});

test('a receipt adds up, to the grosz', async () => {
  const receipt = new ReceiptOnShow({ Loading, ErrorHandler });
  await receipt.show(one);
  const { Discount, Summary, PositionItems, SalesInVatItems, PaymentItems } =
    receipt.details.value?.ReceiptDetailsDTO ?? ReceiptDetailsDTORec();
  const sum = (amounts: number[]) => inGrosze(amounts.reduce((total, amount) => total + amount, 0));
  const paid = inGrosze(Summary.Total);
  expect(paid).toBeGreaterThan(0);
  expect(sum(PositionItems.map(({ Total }) => Total))).toBe(paid + inGrosze(Discount));
  expect(sum(SalesInVatItems.map(({ Gross }) => Gross))).toBe(paid);
  expect(sum(PaymentItems.map(({ Value }) => Value))).toBe(paid);
  expect(Loading.mock.calls).toEqual([[false]]);
});

test('the receipt that was opened last is shown, whichever answer comes first', async () => {
  const receipt = new ReceiptOnShow({ Loading, ErrorHandler });
  switchCall(DataActionGetReceiptProducts, { delay: 50, status: 500 });
  const late = receipt.show(one);
  switchCall(DataActionGetReceiptProducts);
  await receipt.show(other);
  await late;
  expect(receipt.details.value?.ReceiptDetailsDTO.Id).toBe(other.ReceiptsId);
  expect(Loading.mock.calls).toEqual([[true], [false]]);
  expect(journal(DataActionGetCustomerSupportLink)).toHaveLength(1);
});

test('the host is told when the receipt service fails or does not answer', async () => {
  const receipt = new ReceiptOnShow({ Loading, ErrorHandler });
  const ServiceResponse = ServiceResponseRec({ IsCircuitBreakerOpen: true });
  deliver(DataActionGetReceiptProducts, { ServiceResponse });
  await receipt.show(one);
  expect(ErrorHandler.mock.calls).toEqual([[ServiceResponse]]);
  switchCall(DataActionGetReceiptProducts, { status: 500 });
  await receipt.show(one);
  expect(ErrorHandler).toHaveBeenCalledTimes(2);
  expect(Loading).toHaveBeenLastCalledWith(false);
  switchCall(DataActionGetReceiptProducts, { refusal: 'Przerwa' });
  await expect(receipt.show(one)).rejects.toThrow('Przerwa');
  expect(ErrorHandler).toHaveBeenCalledTimes(3);
});

test('the complaint’s topic can be loaded again after a failure', async () => {
  switchCall(DataActionGetCustomerSupportLink, { status: 500 });
  const receipt = new ReceiptOnShow({ Loading, ErrorHandler });
  await receipt.show(one);
  await vi.waitFor(() => expect(receipt.isTopicMissing.value).toBe(true));
  switchCall(DataActionGetCustomerSupportLink);
  await receipt.askForSupportLink(one);
  expect(receipt.isTopicMissing.value).toBe(false);
  expect(receipt.supportLink.value.ItemId).toBeGreaterThan(0);
});
