/*
 * Fetches the legal documents, passes them to a `ConsentsList` and draws either its rows or the
 * one text that is open. Ticking a box goes through the list's `approve`, which replaces the
 * document and reports the new selection to the host through `LegalSelect`. Nothing is sent to the
 * back end from here.
 */
import { untracked, useModel, useSignalEffect } from '@preact/signals';
import { useEffect, useRef } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import type { LegalDocumentMobileRec } from '../../model/configuration/legalRecords.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import type { ValuesOf } from '../../runtime/values/fields.ts';
import { CommunicationException } from '../../runtime/work/exceptions.ts';
import { ConsentsList, type ConsentsListEvents } from './ConsentsList.ts';
import { DocumentName } from './DocumentName.tsx';
import { DocumentRows } from './DocumentRows.tsx';
import { LegalDocumentText } from './LegalDocumentText.tsx';
import { GetLegals } from './legalCalls.ts';

export interface LegalDocumentsProps extends ValuesOf<typeof GetLegals.inputs>, ConsentsListEvents {
  /** The documents could not be fetched. Without this handler, the error screen opens. */
  failed?(): unknown;
  /** There is nothing to accept: the customer has done so already, perhaps on another phone. */
  nothingLeft?(): unknown;
}

/** Asks for the consents that the shopper has to give. The host sends them when the shopper goes on. */
export function LegalDocuments(props: LegalDocumentsProps) {
  const { LegalSelect, DocSelected, failed, nothingLeft, ...inputs } = props;
  const events = useRef<ConsentsListEvents>({ LegalSelect, DocSelected });
  // The list is created once but the handlers may be new in each render. Refreshing the ref lets
  // the list call the current ones.
  events.current = { LegalSelect, DocSelected };
  const list = useModel(() => new ConsentsList(events));
  const ask = async () => {
    const answer = await GetLegals(inputs);
    // Nobody gets a card without having accepted anything. Who has one already may have nothing left to accept.
    const isNewcomer = inputs.IsNewCustomer && !inputs.CustomerExternalGuid;
    // Throwing turns an empty answer into a failed load, so it takes the same path as a failed
    // call and never reaches `nothingLeft`.
    if (isNewcomer && !answer.Result.length) throw new CommunicationException('no documents');
    return answer;
  };
  const legals = useData(ask, { inputs: Object.values(inputs), isOptional: failed !== undefined });
  useSignalEffect(() => {
    // Untracked, so that signals read inside the host's handler do not become dependencies that
    // run this effect again.
    if (legals.failed.value) untracked(() => failed?.());
  });
  useSignalEffect(() => {
    const answer = legals.value;
    // The list comes first: with an empty answer the host hears `LegalSelect([], true)` and then
    // `nothingLeft`.
    if (answer) untracked(() => list.take(answer.Result));
    if (answer?.Result.length === 0) untracked(() => nothingLeft?.());
  });
  useEffect(() => logPageView('Onboarding4Step'), []);

  const opened = list.opened.value;
  // Keeps the last opened document after `close` has emptied the signal, so that the rows, mounted
  // anew, can focus the link it was opened from.
  const lastRead = useRef(opened);
  lastRead.current = opened ?? lastRead.current;
  if (opened) return <OpenedDocument document={opened} BackOnClick={list.close} />;
  // Hidden documents are left out of the rows only. They stay in the list, so their ids are still
  // reported as accepted.
  return (
    <DocumentRows
      lastRead={lastRead.current}
      documents={list.legals.value?.filter(({ IsHidden }) => !IsHidden)}
      consent={(document) => (
        <Consent document={document} change={(IsApproved) => list.approve(document, IsApproved)} />
      )}
      hasLink={({ HasFullDocument }) => HasFullDocument}
      OnClick={list.open}
    />
  );
}

interface ConsentProps {
  document: LegalDocumentMobileRec;
  change(IsApproved: boolean): void;
}

const Consent = ({ document: { Name, IsMandatory, IsApproved }, change }: ConsentProps) => (
  <label>
    <input
      type="checkbox"
      aria-required={IsMandatory}
      checked={IsApproved}
      onChange={({ currentTarget }) => change(currentTarget.checked)}
    />
    <span>
      <DocumentName name={Name} />
      {IsMandatory && (
        <b class="text-error" aria-hidden>
          &nbsp;*
        </b>
      )}
    </span>
  </label>
);

/**
 * A component of its own, so that the back key closes the text only while one is open.
 */
function OpenedDocument(props: { document: LegalDocumentMobileRec; BackOnClick(): unknown }) {
  useBackKey(() => void props.BackOnClick());
  return <LegalDocumentText {...props} />;
}
