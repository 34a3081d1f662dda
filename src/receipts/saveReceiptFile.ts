import { documents } from '../platform/files/documents.ts';
import { UserException } from '../runtime/work/exceptions.ts';
import type { ReceiptKey } from './details/ReceiptOnShow.ts';
import { GetReceipt_DownloadFile } from './GetReceipt_DownloadFile.ts';

/** Saves a receipt as a PDF on the phone, and returns the file's address. */
export async function saveReceiptFile({ ReceiptsId, IsArchive }: ReceiptKey): Promise<string> {
  const { Result } = await GetReceipt_DownloadFile({ ReceiptsId, IsArchive });
  if (!Result.length) throw new UserException('Zivrana.CustomerError', 'Plik jest pusty');
  const saved = await documents();
  if (!saved) throw new Error('this phone keeps no documents');
  return saved.save(`${ReceiptsId}.pdf`, Result);
}
