import type { ComponentChildren } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import { useBackKey } from '../runtime/backKey.ts';
import { texts } from '../runtime/texts.ts';
import { Icon } from '../theme/icons/Icon.tsx';
import { HeaderRow } from '../theme/layouts/HeaderRow.tsx';
import '../theme/messages/popup.css';
import './receiptPopup.css';

const t = texts({
  'pl-PL': { title: 'Paragon', back: 'Wróć do listy', download: 'Pobierz PDF' },
  'en-001': { title: 'Receipt', back: 'Back to the list', download: 'Download PDF' },
});

interface ReceiptPopupProps {
  isDownloading: boolean;
  /** Without it there is nothing to download. */
  onDownload?: (() => unknown) | undefined;
  onClose(): unknown;
  children: ComponentChildren;
}

/** A receipt above the list, which waits behind it as it was. */
export function ReceiptPopup({ isDownloading, onDownload, onClose, children }: ReceiptPopupProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  useEffect(() => dialog.current?.showModal(), []);
  useBackKey(onClose);
  const back = (
    // The main screen's back key looks for this class.
    <button type="button" class="btn-icon RecieptsDetailsBackButton" onClick={() => onClose()}>
      <Icon name="arrowLeft" label={t.back} />
    </button>
  );
  const download = onDownload && (
    <button type="button" class="btn-icon" disabled={isDownloading} onClick={() => onDownload()}>
      {isDownloading ? <span class="spinner" /> : <Icon name="download" label={t.download} />}
    </button>
  );
  const title = (
    <h1 tabIndex={-1} autofocus>
      {t.title}
    </h1>
  );
  return (
    <dialog
      class="popup receipt-popup"
      ref={dialog}
      aria-label={t.title}
      onCancel={(event) => {
        event.preventDefault();
        onClose();
      }}
    >
      <header class="header">
        <HeaderRow headerLeft={back} title={title} headerRight={download} />
      </header>
      <div class="content">{children}</div>
    </dialog>
  );
}
