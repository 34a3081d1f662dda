import { Language } from '../../model/configuration/Language.ts';
import { LegalDocumentMobileRec } from '../../model/configuration/legalRecords.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, integer, list, longInteger, required, text } from '../../runtime/values/fields.ts';

// An answer without documents counts as a failed call: otherwise the shopper could go on without accepting any.
const documents = { Result: required(list(LegalDocumentMobileRec)) };
const version = 'mY4rVd8Lk2sTq7wXc0BnGg';

/** The documents that the shopper has to accept now. */
export const GetLegals = serverCall('VQM_Onboarding_MCW/Tools/LegalDocuments/DataActionGetLegals', {
  version,
  variables: {
    /** Only what this customer has not answered yet. */
    IsNeedToApprove: boolean(),
    IsForceToApprove: boolean(),
    /** All documents of a new account. */
    IsNewCustomer: boolean(),
    LanguageId: integer<Language>(Language.PL),
    CustomerExternalGuid: text(),
  },
  outputs: documents,
});

/** The signed-in customer's documents, each with its present consent. */
export const GetAcceptedLegals = serverCall(
  'VQM_Onboarding_MCW/Tools/LegalDocumentsAccepted/DataActionGetLegals',
  {
    version,
    variables: { IsShownOnly: boolean(), IsLegalDocumentShown: boolean() },
    outputs: documents,
  },
);

export const GetLegalsByCategoryId = serverCall(
  'VQM_Onboarding_MCW/Tools/LegalDocumentsShowByCategoryId/DataActionGetLegals',
  {
    version: 'Zp6hJe1Nf9uRa3oWk5CyIw',
    variables: { LegalCategoryId: integer() },
    outputs: { Result: required(LegalDocumentMobileRec) },
  },
);

/** Accepts the new documents that keep the customer from the menu. */
export const AcceptNewLegalDocuments = serverCall(
  'Zivrana/MainFlow/NewForceShowLegalDocuments/ActionAcceptLegalDocuments',
  {
    version: 'Vs4oMh7Rq2eCk9bXn6TfIw',
    inputs: { AcceptedLegalList: list(longInteger()) },
    outputs: { Success: boolean(), Error: text() },
  },
);
