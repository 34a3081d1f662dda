import { createModel, signal } from '@preact/signals-core';
import type { LegalDocumentMobileRec } from '../../model/configuration/legalRecords.ts';
import { LocalCustomerActivityType } from '../../model/events/LocalCustomerActivityType.ts';
import { AddActivity } from '../../phoneData/activity/AddActivity.ts';

export interface ConsentsListEvents {
  /** Tells which documents are accepted, and whether all required ones are among them. */
  LegalSelect(LegalDocumentIdList: number[], CanContinue: boolean): unknown;
  /** The shopper opens a document's text, or goes back to the list. */
  DocSelected?(IsSelected: boolean): unknown;
}

const log = (Message: string, Action: string) =>
  AddActivity({
    Type: LocalCustomerActivityType.action,
    Message,
    Action,
    Screen: 'Onboarding',
    Widget: 'LegalDocuments',
    CurrentActivityStep: 5,
  });

/** Hidden documents count as accepted. */
const isAccepted = ({ IsApproved, IsHidden }: LegalDocumentMobileRec) => IsApproved || IsHidden;

export const areEnoughAccepted = (documents: readonly LegalDocumentMobileRec[]) =>
  documents.every((document) => !document.IsMandatory || isAccepted(document));

/** Legal documents with the consents that the shopper ticks. The host sends them to the back end. */
export const ConsentsList = createModel((host: { readonly current: ConsentsListEvents }) => {
  const legals = signal<readonly LegalDocumentMobileRec[]>();
  /** The document whose full text is open. */
  const opened = signal<LegalDocumentMobileRec>();

  const tellHost = (documents: readonly LegalDocumentMobileRec[]) => {
    const canContinue = areEnoughAccepted(documents);
    const accepted = canContinue ? documents.filter(isAccepted) : [];
    host.current.LegalSelect(
      accepted.map(({ LegalDocumentId }) => LegalDocumentId),
      canContinue,
    );
    if (canContinue) log('Approve leagal', 'CheckCanContinue');
  };

  const take = (documents: readonly LegalDocumentMobileRec[]) => {
    legals.value = documents;
    tellHost(documents);
  };

  const approve = (changed: LegalDocumentMobileRec, IsApproved: boolean) =>
    take((legals.peek() ?? []).map((one) => (one === changed ? { ...one, IsApproved } : one)));

  const open = (document: LegalDocumentMobileRec) => {
    if (!document.HasFullDocument) return;
    opened.value = document;
    host.current.DocSelected?.(true);
    log('Show full document', 'OnClick');
  };

  const close = () => {
    opened.value = undefined;
    host.current.DocSelected?.(false);
    log('Close show full document', 'BackOnClick');
  };

  return { legals, opened, take, approve, open, close };
});
