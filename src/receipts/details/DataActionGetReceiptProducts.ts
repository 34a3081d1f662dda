import { ReceiptDetailsDTORec } from '../../model/receipts/ReceiptDetailsDTORec.ts';
import { ServiceResponseRec } from '../../model/ServiceResponseRec.ts';
import { boolean, longInteger, text } from '../../runtime/fields.ts';
import { type RecordOf, record } from '../../runtime/record.ts';
import { serverCall } from '../../runtime/serverCall.ts';

/** What the back end knows a receipt by, as the list gives it. */
export const receiptKey = { ReceiptsId: text(), IsArchive: boolean(), FiscalDateFromMainLIst: text() };

/** Where the receipt was issued. */
export const StoreDTORec = record('StoreDTORec', {
  Id: longInteger(),
  Code: text('0000'),
  Name: text(),
  Street: text(),
  ZipCode: text(),
  City: text(),
  IsClosed: boolean(),
});
export type StoreDTORec = RecordOf<typeof StoreDTORec>;

export const DataActionGetReceiptProducts = serverCall(
  'VQM_ReceiptService_MCW/ReceiptMCW/ReceiptDetails/DataActionGetReceiptProducts',
  {
    version: 'Mz3pHf8wYj6tLc1oQs5eVg',
    variables: receiptKey,
    outputs: {
      ReceiptDetailsDTO: ReceiptDetailsDTORec,
      Store: StoreDTORec,
      ServiceResponse: ServiceResponseRec,
    },
  },
);
