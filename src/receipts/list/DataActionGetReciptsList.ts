import { ServiceResponseRec } from '../../model/ServiceResponseRec.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, longInteger, text } from '../../runtime/values/fields.ts';
import {
  DateDateIntegerIntegerRecord,
  DateIntegerIntegerIntegerRecord,
  ReceiptsListRec,
} from './receiptListRecords.ts';

/** One page of the customer's receipts. */
export const DataActionGetReciptsList = serverCall(
  'VQM_ReceiptService_MCW/ReceiptMCW/ReceiptMainList/DataActionGetReciptsList',
  {
    variables: {
      /** Which of the two periods is meant. */
      IsArchiveDate: boolean(),
      CurrentPageNavigator: DateDateIntegerIntegerRecord,
      OldPageNavigator: DateDateIntegerIntegerRecord,
    },
    outputs: {
      ReceiptsListRsult: ReceiptsListRec,
      NumberOfPagesResult: longInteger(),
      CurentPageResult: text(),
      IsArchive: boolean(),
      PageNavigator: DateDateIntegerIntegerRecord,
      IsModified: boolean(true),
      DefineVariable: DateIntegerIntegerIntegerRecord,
      ServiceResponse: ServiceResponseRec,
    },
  },
);
