import { openAddress } from '../runtime/navigation.ts';
import type { ReceiptKey } from './details/ReceiptOnShow.ts';

/** Customer service's form for a complaint about a receipt. */
export const openComplaintForm = ({ ReceiptsId, IsArchive }: ReceiptKey, ItemId: number) =>
  openAddress(
    `/Zivrana/Form?ItemId=${ItemId}&ReceiptsId=${encodeURIComponent(ReceiptsId)}&IsArchive=${IsArchive ? 'True' : 'False'}`,
  );
