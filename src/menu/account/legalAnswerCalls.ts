/*
 * Defines the two server calls with which a customer accepts legal documents or withdraws from
 * one.
 */
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, list, longInteger, text } from '../../runtime/values/fields.ts';

const screen = 'Zivrana/MenuScreens/AcceptedLegalAndTerms';
/**
 * Shared by both calls, so a caller can treat either answer alike.
 */
const outputs = { Success: boolean(), Error: text() };

export const AcceptLegalDocuments = serverCall(`${screen}/ActionAcceptLegalDocuments`, {
  inputs: { AcceptedLegalList: list(longInteger()) },
  outputs,
});

/**
 * Takes one document at a time, unlike accepting.
 */
export const WithdrawYourConsentLegalDocuments = serverCall(
  `${screen}/ActionWithdrawYourConsentLegalDocuments`,
  { inputs: { LegalDocumentId: longInteger() }, outputs },
);
