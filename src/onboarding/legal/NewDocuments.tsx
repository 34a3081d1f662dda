import { useSignal } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import { AcceptConsents } from './AcceptConsents.tsx';
import { newDocuments } from './acceptNewDocuments.ts';
import { LegalDocuments, type LegalDocumentsProps } from './LegalDocuments.tsx';

interface NewDocumentsProps extends Pick<LegalDocumentsProps, 'failed' | 'nothingLeft'> {
  heading: ComponentChildren;
  accept(AcceptedLegalList: number[]): unknown;
  /** Further buttons, below the one that accepts. */
  children?: ComponentChildren;
}

/** Asks a customer to accept documents that have changed. While one is being read, the rest is hidden. */
export function NewDocuments({ heading, accept, children, ...events }: NewDocumentsProps) {
  const accepted = useSignal<number[]>([]);
  /**
   * Undefined until the documents are there. The buttons appear only then: otherwise they would move under the finger.
   */
  const canContinue = useSignal<boolean>();
  const isReading = useSignal(false);
  return (
    <div class="stack">
      {!isReading.value && heading}
      <LegalDocuments
        {...events}
        {...newDocuments()}
        LegalSelect={(LegalDocumentIdList, CanContinue) => {
          accepted.value = LegalDocumentIdList;
          canContinue.value = CanContinue;
        }}
        DocSelected={(IsSelected) => {
          isReading.value = IsSelected;
        }}
      />
      {canContinue.value !== undefined && !isReading.value && (
        <>
          <AcceptConsents isAllowed={canContinue.value} onClick={() => accept(accepted.peek())} />
          {children}
        </>
      )}
    </div>
  );
}
