import { createModel, signal } from '@preact/signals-core';
import { logPageView } from '../common/analytics/logTap.ts';
import { documents } from '../platform/files/documents.ts';
import { texts } from '../runtime/values/texts.ts';
import { report } from '../runtime/work/failures.ts';
import { FeedbackMessage_Type, say } from '../runtime/work/feedback.ts';
import type { ReceiptKey } from './details/ReceiptOnShow.ts';
import { saveReceiptFile } from './saveReceiptFile.ts';

const t = texts({
  'pl-PL': { noFile: 'Nie udało się otworzyć pliku PDF. Spróbuj ponownie za chwilę.' },
  'en-001': { noFile: 'The PDF could not be opened. Please try again in a moment.' },
});

/** The receipt that is open above the list. */
export const OpenReceipt = createModel(() => {
  const receipt = signal<ReceiptKey>();
  const IsDetailsError = signal(false);

  /** Also anew, after a failure: what went wrong before says nothing about this time. */
  const open = (chosen: ReceiptKey) => {
    IsDetailsError.value = false;
    receipt.value = chosen;
  };

  const close = () => {
    logPageView('Transactions');
    receipt.value = undefined;
  };

  const ReceiptDetailsErrorHandler = () => {
    IsDetailsError.value = true;
  };

  const DownloadReceiptsPdfClick = async () => {
    const own = receipt.peek();
    if (!own) return;
    // By the time that the file is there, the shopper may be looking at something else.
    const isOnShow = () => receipt.peek() === own;
    try {
      const address = await saveReceiptFile(own);
      if (isOnShow()) await (await documents())?.open(address);
    } catch (failure) {
      report(failure, 'RecepitListWidget.DownloadReceiptsPdfClick');
      if (isOnShow()) return say(t.noFile, FeedbackMessage_Type.Error);
    }
  };

  return { receipt, IsDetailsError, open, close, ReceiptDetailsErrorHandler, DownloadReceiptsPdfClick };
});
