import { languageOf } from '../../model/configuration/Language.ts';
import { currentLocale, texts } from '../../runtime/values/texts.ts';
import { AcceptConsents } from '../legal/AcceptConsents.tsx';
import { LegalDocuments } from '../legal/LegalDocuments.tsx';
import { StepHeading } from '../StepHeading.tsx';
import type { AccountFlow } from './flows/AccountFlow.ts';

const t = texts({
  'pl-PL': {
    title: 'Twoje zgody',
    newTitle: 'Zmieniły się nasze dokumenty',
  },
  'en-001': {
    title: 'Your consents',
    newTitle: 'Our documents have changed',
  },
});

interface ConsentsStepProps {
  flow: AccountFlow<string | number, unknown>;
  /** Empty for somebody whom nobody knows yet. */
  CustomerExternalGuid: string;
  /** Only what this customer has not answered yet; else everything that an account begins with. */
  IsNeedToApprove?: boolean;
}

/** Asks for the consents. None of them is given until the shopper gives it. */
export function ConsentsStep({ flow, CustomerExternalGuid, IsNeedToApprove = false }: ConsentsStepProps) {
  const IsDocSelected = flow.IsDocSelected.value;
  return (
    <>
      {!IsDocSelected && <StepHeading>{IsNeedToApprove ? t.newTitle : t.title}</StepHeading>}
      <LegalDocuments
        IsNewCustomer={!IsNeedToApprove}
        IsNeedToApprove={IsNeedToApprove}
        IsForceToApprove={false}
        CustomerExternalGuid={CustomerExternalGuid}
        LanguageId={languageOf(currentLocale.value)}
        GivenBefore={flow.AcceptedLegalDocumentIdList.value}
        LegalSelect={flow.LegalCanContinue}
        DocSelected={flow.LegalDocumentsDocSelected}
      />
      {!IsDocSelected && <AcceptConsents isAllowed={flow.EnableButton.value} onClick={flow.NextOnClick} />}
    </>
  );
}
