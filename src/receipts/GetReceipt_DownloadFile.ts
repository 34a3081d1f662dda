import { serverCall } from '../runtime/calls/serverCall.ts';
import { binary, boolean, text } from '../runtime/values/fields.ts';

/** The receipt as a PDF; empty when the back end has none. */
export const GetReceipt_DownloadFile = serverCall(
  'Zivrana/Receipt/RecepitListWidget/ActionGetReceipt_DownloadFile',
  {
    inputs: { ReceiptsId: text(), IsArchive: boolean() },
    outputs: { Result: binary() },
  },
);
