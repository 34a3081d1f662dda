import { ReceiptDetailsDTORec } from '../../model/receipts/ReceiptDetailsDTORec.ts';
import { StoreDTORec } from '../../model/receipts/StoreDTORec.ts';
import { ServiceResponseRec } from '../../model/ServiceResponseRec.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, text } from '../../runtime/values/fields.ts';

/** What identifies a receipt at the back end. The list delivers it. */
export const receiptKey = { ReceiptsId: text(), IsArchive: boolean(), FiscalDateFromMainLIst: text() };

export const DataActionGetReceiptProducts = serverCall(
  'VQM_ReceiptService_MCW/ReceiptMCW/ReceiptDetails/DataActionGetReceiptProducts',
  {
    variables: receiptKey,
    outputs: {
      ReceiptDetailsDTO: ReceiptDetailsDTORec,
      Store: StoreDTORec,
      ServiceResponse: ServiceResponseRec,
    },
  },
);
