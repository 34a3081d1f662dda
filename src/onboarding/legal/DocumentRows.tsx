import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import type { LegalDocumentMobileRec } from '../../model/configuration/legalRecords.ts';
import { texts } from '../../runtime/values/texts.ts';
import './legal.css';

const t = texts({
  'pl-PL': {
    read: 'Przeczytaj',
    readNamed: (name: string) => `Przeczytaj: ${name}`,
    loading: 'Wczytujemy dokumenty',
  },
  'en-001': {
    read: 'Read',
    readNamed: (name: string) => `Read: ${name}`,
    loading: 'Loading the documents',
  },
});

interface DocumentRowsProps {
  /** Undefined while they load. */
  documents: readonly LegalDocumentMobileRec[] | undefined;
  /** The one whose text the shopper comes back from. */
  lastRead: LegalDocumentMobileRec | undefined;
  /** Draws the control that gives the consent, labelled with the document's name. */
  consent(document: LegalDocumentMobileRec): ComponentChildren;
  hasLink(document: LegalDocumentMobileRec): boolean;
  OnClick(document: LegalDocumentMobileRec): unknown;
  class?: string;
}

/** A list of legal documents, each with its consent and a link to its full text. */
export function DocumentRows(props: DocumentRowsProps) {
  const { documents, lastRead, consent, hasLink, OnClick, class: look = '' } = props;
  // The link that led away gets the focus. Later, the page's heading would be read out first.
  const linkBefore = useRef<HTMLButtonElement>(null);
  useLayoutEffect(() => linkBefore.current?.focus(), []);
  if (!documents)
    return (
      <div class="legal-documents" role="status" aria-label={t.loading}>
        {[1, 2, 3].map((row) => (
          <div class="skeleton" key={row} />
        ))}
      </div>
    );
  return (
    <ul class={`legal-documents ${look}`}>
      {documents.map((document) => (
        <li key={document.LegalDocumentId}>
          {consent(document)}
          {hasLink(document) && (
            <button
              type="button"
              ref={document.LegalDocumentId === lastRead?.LegalDocumentId ? linkBefore : undefined}
              aria-label={t.readNamed(document.Name)}
              onClick={() => OnClick(document)}
            >
              {t.read}
            </button>
          )}
        </li>
      ))}
    </ul>
  );
}
