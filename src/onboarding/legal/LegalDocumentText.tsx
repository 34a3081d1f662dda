import { useLayoutEffect, useRef } from 'preact/hooks';
import { InjectHTML } from '../../components/receivedText/InjectHTML.tsx';
import type { LegalDocumentMobileRec } from '../../model/configuration/legalRecords.ts';
import { texts } from '../../runtime/values/texts.ts';
import './legal.css';

const t = texts({ 'pl-PL': { back: 'Wstecz' }, 'en-001': { back: 'Back' } });

interface LegalDocumentTextProps {
  document: LegalDocumentMobileRec;
  /** Leads back to the list that the document was opened from. */
  BackOnClick?(): unknown;
}

/** The full text of a legal document. */
export function LegalDocumentText({ document, BackOnClick }: LegalDocumentTextProps) {
  const heading = useRef<HTMLHeadingElement>(null);
  useLayoutEffect(() => {
    // The list with the tapped link is gone: the focus moves to the text, which also scrolls to its beginning.
    if (BackOnClick) heading.current?.focus();
  }, []);
  return (
    <article class="LegalDocumentContainer">
      <h2 ref={heading} tabIndex={-1}>
        {document.Heading}
      </h2>
      <InjectHTML HTML={document.TextContent} />
      {BackOnClick && (
        <button type="button" class="btn btn-primary" onClick={() => BackOnClick()}>
          {t.back}
        </button>
      )}
    </article>
  );
}
