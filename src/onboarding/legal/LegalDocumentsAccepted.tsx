import { useSignal } from '@preact/signals';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { AgreedSwitch } from '../../components/forms/AgreedSwitch.tsx';
import type { LegalDocumentMobileRec } from '../../model/configuration/legalRecords.ts';
import { change } from '../../runtime/calls/change.ts';
import { useHeld } from '../../runtime/calls/useHeld.ts';
import { noteAcceptedDocuments } from '../../sync/answeredQuestions.ts';
import { resetValidity } from '../../sync/queue/validities.ts';
import { areEnoughAccepted } from './ConsentsList.ts';
import { DocumentName } from './DocumentName.tsx';
import { DocumentRows } from './DocumentRows.tsx';
import { LegalDocumentText } from './LegalDocumentText.tsx';
import { GetAcceptedLegals } from './legalCalls.ts';

interface LegalDocumentsAcceptedProps {
  /** Shows the documents as lines of one list, not as a card each. */
  IsShownOnly: boolean;
  /** Shows the text of the document that was opened last, instead of the list. */
  IsLegalDocumentShown: boolean;
  /** Gives one consent or takes it back. Ends when the back end has done so. */
  LegalSelect(LegalDocumentId: number, Value: boolean): Promise<unknown>;
  /** The customer opens a document's text, or goes back to the list. */
  DocSelected(IsSelected: boolean): unknown;
}

/** The customer's legal documents. A consent that is changed here takes effect at once. */
export function LegalDocumentsAccepted(props: LegalDocumentsAcceptedProps) {
  const { LegalSelect, DocSelected, ...inputs } = props;
  const ask = async () => (await GetAcceptedLegals(inputs)).Result;
  const documents = useHeld(ask, { inputs: Object.values(inputs) });
  const opened = useSignal<LegalDocumentMobileRec>();

  const approve = async ({ LegalDocumentId, Name }: LegalDocumentMobileRec, IsApproved: boolean) => {
    const isMeant = (one: LegalDocumentMobileRec) => one.LegalDocumentId === LegalDocumentId;
    const IsAproved = IsApproved ? 'true' : 'false';
    AddAnalyticsLog('legal', { legal_document: 'doc selected', doc_name: Name, IsAproved });
    await change({
      setting: `consent ${LegalDocumentId}`,
      expire: () => resetValidity('SyncValidityCustomSettings'),
      async make() {
        await LegalSelect(LegalDocumentId, IsApproved);
      },
      find: async () => (await ask()).find(isMeant)?.IsApproved === IsApproved,
    });
    documents.value = documents.peek()?.map((one) => (isMeant(one) ? { ...one, IsApproved } : one));
    if (documents.value && areEnoughAccepted(documents.value)) await noteAcceptedDocuments();
  };

  if (inputs.IsLegalDocumentShown && opened.value)
    return <LegalDocumentText document={opened.value} BackOnClick={() => DocSelected(false)} />;
  return (
    <DocumentRows
      class={inputs.IsShownOnly ? '' : 'legal-documents-cards'}
      documents={documents.value}
      lastRead={opened.value}
      consent={(document) => (
        <AgreedSwitch IsOn={document.IsApproved} change={(IsApproved) => approve(document, IsApproved)}>
          <DocumentName name={document.Name} />
        </AgreedSwitch>
      )}
      hasLink={() => true}
      OnClick={(document) => {
        opened.value = document;
        DocSelected(true);
      }}
    />
  );
}
