/*
 * Answers the calls about receipts: a page of the list, the details of one, its PDF and the
 * support topic for complaints. Purchases are looked up afresh for the session's customer on each
 * call, and the list and the details are shaped by the receipt module.
 */
import { ItemsType } from '../../src/model/ItemsType.ts';
import { ServiceResponseRec } from '../../src/model/ServiceResponseRec.ts';
import { DataActionGetCustomerSupportLink } from '../../src/receipts/details/DataActionGetCustomerSupportLink.ts';
import { DataActionGetReceiptProducts } from '../../src/receipts/details/DataActionGetReceiptProducts.ts';
import { GetReceipt_DownloadFile } from '../../src/receipts/GetReceipt_DownloadFile.ts';
import { DataActionGetReciptsList } from '../../src/receipts/list/DataActionGetReciptsList.ts';
import { answer } from '../answer.ts';
import { dateOf } from '../calendar.ts';
import { customerOf } from '../customers/customers.ts';
import type { Purchase } from './purchases.ts';
import { listed, receiptOf, storeOf } from './receiptOf.ts';
import { receiptPdf } from './receiptPdf.ts';
import { allPurchasesOf, currentDays, findPurchase, isArchived } from './shopping.ts';

const pageSize = 15;
/** Since when the chain has kept receipts. */
const InitialDate = '2023-01-01';

/** Customer service's topic "A mistake on a receipt". */
const complaintTopic = { ItemId: 301, ItemType: ItemsType.category };

answer(DataActionGetReciptsList, ({ IsArchiveDate, CurrentPageNavigator, OldPageNavigator }, session) => {
  // The current and the archived list each have their own navigator. The chosen one supplies page
  // and dates, and goes back with its page count filled in.
  const asked = IsArchiveDate ? OldPageNavigator : CurrentPageNavigator;
  const { StartDate, EndDate } = asked;
  // The dates limit only the archive, both ends included. Comparing them as text works because
  // year, month and day stand in that order.
  const isAskedFor = (purchase: Purchase) =>
    isArchived(purchase) === IsArchiveDate &&
    (!IsArchiveDate || (StartDate <= dateOf(purchase.day) && dateOf(purchase.day) <= EndDate));
  const purchases = allPurchasesOf(customerOf(session)).filter(isAskedFor);
  const NumberOfPages = Math.ceil(purchases.length / pageSize);
  // Pages count from 1, so page 2 starts at index 15.
  const first = (asked.CurrentPage - 1) * pageSize;
  // Numbered before slicing, so that the first receipt of page 2 is number 16, not 1 again.
  const Receipts = purchases
    .map((purchase, at) => listed(purchase, IsArchiveDate, at + 1))
    .slice(first, first + pageSize);
  return {
    ReceiptsListRsult: { Receipts, NumberOfPages: 0 },
    CurentPageResult: String(asked.CurrentPage),
    IsArchive: IsArchiveDate,
    PageNavigator: { ...asked, PageCount: NumberOfPages },
    DefineVariable: { InitialDate, ArchiveDays: -currentDays, ArchiveYears: -2, Days: currentDays },
  };
});

answer(DataActionGetReceiptProducts, (asked, session) => {
  const purchase = findPurchase(customerOf(session), asked);
  // An unknown purchase gives undefined here, so it gets the same 404 as one whose till time
  // differs from the list's.
  if (purchase?.fiscalDate !== asked.FiscalDateFromMainLIst)
    return { ServiceResponse: ServiceResponseRec({ Message: 'There is no such receipt', HttpCode: '404' }) };
  return {
    ReceiptDetailsDTO: receiptOf(purchase, customerOf(session)),
    Store: storeOf(purchase),
  };
});

answer(DataActionGetCustomerSupportLink, () => complaintTopic);

answer(GetReceipt_DownloadFile, (asked, session) => {
  const purchase = findPurchase(customerOf(session), asked);
  return purchase ? { Result: receiptPdf(purchase, customerOf(session)) } : {};
});
