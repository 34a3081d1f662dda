import { documents } from '../platform/files/documents.ts';
import { UserException } from '../runtime/work/exceptions.ts';
import type { ReceiptKey } from './details/ReceiptOnShow.ts';
import { GetReceipt_DownloadFile } from './GetReceipt_DownloadFile.ts';

/** Fetches a receipt as a PDF, keeps it on the phone and shows it in the phone's viewer. */
export async function openReceiptFile({ ReceiptsId, IsArchive }: ReceiptKey): Promise<void> {
  const { Result } = await GetReceipt_DownloadFile({ ReceiptsId, IsArchive });
  if (!Result.length) throw new UserException('Zivrana.CustomerError', 'Plik jest pusty');
  const saved = await documents();
  if (!saved) throw new Error('this phone keeps no documents');
  await saved.open(await saved.save(`${ReceiptsId}.pdf`, Result));
}
