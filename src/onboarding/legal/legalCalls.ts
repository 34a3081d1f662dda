import { Language } from '../../model/configuration/Language.ts';
import { LegalDocumentMobileRec } from '../../model/configuration/legalRecords.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, integer, list, longInteger, required, text } from '../../runtime/values/fields.ts';

const documents = { Result: list(LegalDocumentMobileRec) };

/** The documents that the shopper has to accept now. */
export const GetLegals = serverCall('VQM_Onboarding_MCW/Tools/LegalDocuments/DataActionGetLegals', {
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
    variables: { IsShownOnly: boolean(), IsLegalDocumentShown: boolean() },
    outputs: documents,
  },
);

export const GetLegalsByCategoryId = serverCall(
  'VQM_Onboarding_MCW/Tools/LegalDocumentsShowByCategoryId/DataActionGetLegals',
  {
    variables: { LegalCategoryId: integer() },
    outputs: { Result: required(LegalDocumentMobileRec) },
  },
);

/** Accepts the new documents that keep the customer from the menu. */
export const AcceptNewLegalDocuments = serverCall(
  'Zivrana/MainFlow/NewForceShowLegalDocuments/ActionAcceptLegalDocuments',
  {
    inputs: { AcceptedLegalList: list(longInteger()) },
    outputs: { Success: boolean(), Error: text() },
  },
);
