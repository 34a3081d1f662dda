import { useEffect, useRef } from 'preact/hooks';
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
  useEffect(() => {
    // What was tapped has gone with the list, and the list may have been scrolled.
    if (BackOnClick) heading.current?.focus();
  }, []);
  return (
    <article class="LegalDocumentContainer">
      <h2 ref={heading} tabIndex={-1}>
        {document.Heading}
      </h2>
      <InjectHTML HTML={document.TextContent} />
      {BackOnClick && (
        <button type="button" class="btn" onClick={() => BackOnClick()}>
          {t.back}
        </button>
      )}
    </article>
  );
}
