import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, list, longInteger, text } from '../../runtime/values/fields.ts';

const screen = 'Zivrana/MenuScreens/AcceptedLegalAndTerms';
const outputs = { Success: boolean(), Error: text() };

export const AcceptLegalDocuments = serverCall(`${screen}/ActionAcceptLegalDocuments`, {
  version: 'Nq5kWd2Ub9oEa7xRy4GvPQ',
  inputs: { AcceptedLegalList: list(longInteger()) },
  outputs,
});

export const WithdrawYourConsentLegalDocuments = serverCall(
  `${screen}/ActionWithdrawYourConsentLegalDocuments`,
  { version: 'Yl0hSc6Jt3iBm8zFu1CpEw', inputs: { LegalDocumentId: longInteger() }, outputs },
);
