import type { ItemsType } from '../../model/ItemsType.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { integer, longInteger } from '../../runtime/values/fields.ts';
import { receiptKey } from './DataActionGetReceiptProducts.ts';

/** The topic under which customer service takes complaints about a receipt. */
export const DataActionGetCustomerSupportLink = serverCall(
  'VQM_ReceiptService_MCW/ReceiptMCW/ReceiptDetails/DataActionGetCustomerSupportLink',
  {
    variables: receiptKey,
    outputs: { ItemId: longInteger(), ItemType: integer<ItemsType | 0>() },
  },
);
