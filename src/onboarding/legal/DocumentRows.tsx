import type { ComponentChildren } from 'preact';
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
  /** Draws the control that gives the consent, labelled with the document's name. */
  consent(document: LegalDocumentMobileRec): ComponentChildren;
  hasLink(document: LegalDocumentMobileRec): boolean;
  OnClick(document: LegalDocumentMobileRec): unknown;
  class?: string;
}

/** A list of legal documents, each with its consent and a link to its full text. */
export function DocumentRows({ documents, consent, hasLink, OnClick, class: look = '' }: DocumentRowsProps) {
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
            <button type="button" aria-label={t.readNamed(document.Name)} onClick={() => OnClick(document)}>
              {t.read}
            </button>
          )}
        </li>
      ))}
    </ul>
  );
}
