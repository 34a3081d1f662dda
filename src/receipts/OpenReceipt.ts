import { createModel, signal } from '@preact/signals-core';
import { logPageView } from '../common/analytics/logTap.ts';
import { causeOfFailure } from '../components/messages/FailureCause.tsx';
import { openDocument } from '../platform/files/documents.ts';
import { texts } from '../runtime/values/texts.ts';
import { CommunicationException } from '../runtime/work/exceptions.ts';
import { report } from '../runtime/work/failures.ts';
import { FeedbackMessage_Type, say } from '../runtime/work/feedback.ts';
import type { Way } from '../runtime/work/Way.ts';
import type { ReceiptKey } from './details/ReceiptOnShow.ts';
import { saveReceiptFile } from './saveReceiptFile.ts';

const t = texts({
  'pl-PL': { noFile: 'Nie udało się otworzyć pliku PDF.' },
  'en-001': { noFile: 'The PDF could not be opened.' },
});

function giveUp(failure: unknown): Way {
  report(failure, 'RecepitListWidget.DownloadReceiptsPdfClick');
  const cause = failure instanceof CommunicationException ? ` ${causeOfFailure()}` : '';
  return say(t.noFile + cause, FeedbackMessage_Type.Error);
}

/** The receipt that is open above the list. */
export const OpenReceipt = createModel(() => {
  const receipt = signal<ReceiptKey>();
  const IsDetailsError = signal(false);

  /** Opens a receipt, or tries again after a failure. */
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

  const DownloadReceiptsPdfClick = async (): Promise<Way | undefined> => {
    const own = receipt.peek();
    return own && saveReceiptFile(own).then((address) => openDocument(address, giveUp), giveUp);
  };

  return { receipt, IsDetailsError, open, close, ReceiptDetailsErrorHandler, DownloadReceiptsPdfClick };
});
