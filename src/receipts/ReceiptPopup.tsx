import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { Icon } from '../components/icons/Icon.tsx';
import { HeaderRow } from '../components/layouts/HeaderRow.tsx';
import { Sheet } from '../components/messages/Sheet.tsx';
import { texts } from '../runtime/values/texts.ts';
import './receiptPopup.css';

const t = texts({
  'pl-PL': { title: 'Paragon', back: 'Wróć do listy', download: 'Pobierz PDF' },
  'en-001': { title: 'Receipt', back: 'Back to the list', download: 'Download PDF' },
});

interface ReceiptPopupProps {
  /** Left out when the receipt could not be loaded: then there is no button for it. */
  onDownload?: (() => unknown) | undefined;
  onClose(): unknown;
  children: ComponentChildren;
}

/** A receipt in a popup above the list. */
export function ReceiptPopup({ onDownload, onClose, children }: ReceiptPopupProps) {
  const heading = useId();
  const back = (
    <button type="button" class="btn-icon RecieptsDetailsBackButton" onClick={() => onClose()}>
      <Icon name="arrowLeft" label={t.back} />
    </button>
  );
  const download = onDownload && (
    <button type="button" class="btn-icon" onClick={() => onDownload()}>
      <Icon name="download" label={t.download} />
    </button>
  );
  const title = (
    <h1 id={heading} tabIndex={-1} autofocus>
      {t.title}
    </h1>
  );
  return (
    <Sheet heading={heading} ExtendedClass="receipt-popup" onClose={onClose}>
      <header class="header">
        <HeaderRow headerLeft={back} title={title} headerRight={download} />
      </header>
      <div class="content">{children}</div>
    </Sheet>
  );
}
