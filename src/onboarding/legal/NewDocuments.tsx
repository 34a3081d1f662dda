import { useSignal } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import { AcceptConsents } from './AcceptConsents.tsx';
import { newDocuments } from './acceptNewDocuments.ts';
import { LegalDocuments, type LegalDocumentsProps } from './LegalDocuments.tsx';

interface NewDocumentsProps extends Pick<LegalDocumentsProps, 'Failed' | 'NothingLeft'> {
  heading: ComponentChildren;
  accept(AcceptedLegalList: number[]): unknown;
  /** Other ways on, below. */
  children?: ComponentChildren;
}

/** Asks a customer for the consent to documents that have changed. One that is being read has the page for itself. */
export function NewDocuments({ heading, accept, children, ...events }: NewDocumentsProps) {
  const AcceptedLegalDocumentIdList = useSignal<number[]>([]);
  /** Undefined until the documents are there. The buttons come after them: else they would move under the finger. */
  const EnableLegalDocButton = useSignal<boolean>();
  const IsDocSelected = useSignal(false);
  return (
    <div class="stack">
      {!IsDocSelected.value && heading}
      <LegalDocuments
        {...events}
        {...newDocuments()}
        LegalSelect={(LegalDocumentIdList, CanContinue) => {
          AcceptedLegalDocumentIdList.value = LegalDocumentIdList;
          EnableLegalDocButton.value = CanContinue;
        }}
        DocSelected={(IsSelected) => {
          IsDocSelected.value = IsSelected;
        }}
      />
      {EnableLegalDocButton.value !== undefined && !IsDocSelected.value && (
        <>
          <AcceptConsents
            isAllowed={EnableLegalDocButton.value}
            onClick={() => accept(AcceptedLegalDocumentIdList.peek())}
          />
          {children}
        </>
      )}
    </div>
  );
}
