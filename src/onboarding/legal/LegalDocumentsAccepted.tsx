import { useSignal, useSignalEffect } from '@preact/signals';
import { useMemo } from 'preact/hooks';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { AgreedSwitch } from '../../components/forms/AgreedSwitch.tsx';
import type { LegalDocumentMobileRec } from '../../model/configuration/legalRecords.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { useComingBack } from '../../runtime/taps/useComingBack.ts';
import { turns } from '../../runtime/work/turns.ts';
import { noteAcceptedDocuments } from '../../sync/answeredQuestions.ts';
import { areEnoughAccepted } from './ConsentsList.ts';
import { DocumentName } from './DocumentName.tsx';
import { DocumentRows } from './DocumentRows.tsx';
import { LegalDocumentText } from './LegalDocumentText.tsx';
import { GetAcceptedLegals } from './legalCalls.ts';

interface LegalDocumentsAcceptedProps {
  /** Lines of one list; without it, each document stands on a card of its own. */
  IsShownOnly: boolean;
  /** The full text of the document that was chosen last takes the place of the list. */
  IsLegalDocumentShown: boolean;
  /** One consent is given or taken back. Ends when the back end has agreed. */
  LegalSelect(LegalDocumentId: number, Value: boolean): Promise<unknown>;
  /** The full text is to be shown, or the list again. */
  DocSelected(IsSelected: boolean): unknown;
}

/** The customer's legal documents, each with its consent, which takes effect at once. */
export function LegalDocumentsAccepted(props: LegalDocumentsAcceptedProps) {
  const { LegalSelect, DocSelected, ...inputs } = props;
  // The list is never read while a consent is on its way: it would show the one from before.
  const inTurn = useMemo(turns, []);
  const legals = useData(() => inTurn(() => GetAcceptedLegals(inputs)), { inputs: Object.values(inputs) });
  // A consent may have been given or taken back on another phone.
  useComingBack(() => legals.value && legals.refresh());
  const Result = useSignal<readonly LegalDocumentMobileRec[]>();
  useSignalEffect(() => {
    Result.value = legals.value?.Result;
  });
  const LegalDocumentMobileToShow = useSignal<LegalDocumentMobileRec>();

  const change = async ({ LegalDocumentId, Name }: LegalDocumentMobileRec, IsApproved: boolean) => {
    const answered = LegalSelect(LegalDocumentId, IsApproved);
    const IsAproved = IsApproved ? 'true' : 'false';
    AddAnalyticsLog('legal', { legal_document: 'doc selected', doc_name: Name, IsAproved });
    try {
      await answered;
      const documents = Result.peek()?.map((one) =>
        one.LegalDocumentId === LegalDocumentId ? { ...one, IsApproved } : one,
      );
      Result.value = documents;
      if (documents && areEnoughAccepted(documents)) await noteAcceptedDocuments();
    } catch (failure) {
      legals.refresh();
      throw failure;
    }
  };

  if (inputs.IsLegalDocumentShown && LegalDocumentMobileToShow.value)
    return (
      <LegalDocumentText document={LegalDocumentMobileToShow.value} BackOnClick={() => DocSelected(false)} />
    );
  return (
    <DocumentRows
      class={inputs.IsShownOnly ? '' : 'legal-documents-cards'}
      documents={Result.value}
      consent={(document) => (
        <AgreedSwitch
          IsOn={document.IsApproved}
          change={(IsApproved) => inTurn(() => change(document, IsApproved))}
        >
          <DocumentName name={document.Name} />
        </AgreedSwitch>
      )}
      hasLink={() => true}
      OnClick={(document) => {
        LegalDocumentMobileToShow.value = document;
        DocSelected(true);
      }}
    />
  );
}
