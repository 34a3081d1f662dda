import { createModel, signal } from '@preact/signals-core';
import { logPageView } from '../common/analytics/logTap.ts';
import { background } from '../runtime/work/failures.ts';
import type { ReceiptKey } from './details/ReceiptOnShow.ts';
import { openReceiptFile } from './openReceiptFile.ts';

/** The receipt that is open above the list. */
export const OpenReceipt = createModel(() => {
  const receipt = signal<ReceiptKey>();
  const IsDetailsError = signal(false);
  const isDownloading = signal(false);

  const open = (chosen: ReceiptKey) => {
    // What went wrong with the one before says nothing about this one.
    IsDetailsError.value = false;
    isDownloading.value = false;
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
    isDownloading.value = true;
    try {
      await openReceiptFile(own);
    } catch (failure) {
      background('RecepitListWidget.DownloadReceiptsPdfClick', () => Promise.reject(failure));
      // By now the shopper may be looking at another one.
      if (receipt.peek() === own) ReceiptDetailsErrorHandler();
    } finally {
      if (receipt.peek() === own) isDownloading.value = false;
    }
  };

  return {
    receipt,
    IsDetailsError,
    isDownloading,
    open,
    close,
    ReceiptDetailsErrorHandler,
    DownloadReceiptsPdfClick,
  };
});
