import { languageOf } from '../../model/configuration/Language.ts';
import { currentLocale, texts } from '../../runtime/values/texts.ts';
import { AcceptConsents } from '../legal/AcceptConsents.tsx';
import { LegalDocuments } from '../legal/LegalDocuments.tsx';
import { StepHeading } from '../StepHeading.tsx';
import type { accountFlow } from './flows/accountFlow.ts';

const t = texts({
  'pl-PL': {
    title: 'Twoje zgody',
    newTitle: 'Dokumenty do zaakceptowania',
  },
  'en-001': {
    title: 'Your consents',
    newTitle: 'Documents to accept',
  },
});

type LegalEvents = 'LegalCanContinue' | 'LegalDocumentsDocSelected';

interface ConsentsStepProps {
  flow: Pick<ReturnType<typeof accountFlow>, 'EnableButton' | 'IsDocSelected' | LegalEvents> & {
    NextOnClick(): unknown;
  };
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
        LegalSelect={flow.LegalCanContinue}
        DocSelected={flow.LegalDocumentsDocSelected}
      />
      {!IsDocSelected && <AcceptConsents isAllowed={flow.EnableButton.value} onClick={flow.NextOnClick} />}
    </>
  );
}
