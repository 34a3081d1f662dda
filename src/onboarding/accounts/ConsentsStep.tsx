import { useSignal } from '@preact/signals';
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { Warning_GeneralBlock } from '../../components/warnings/Warning_GeneralBlock.tsx';
import { languageOf } from '../../model/configuration/Language.ts';
import { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { isOnline } from '../../platform/network.ts';
import { currentLocale, texts } from '../../runtime/values/texts.ts';
import { AcceptConsents } from '../legal/AcceptConsents.tsx';
import { LegalDocuments } from '../legal/LegalDocuments.tsx';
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
  flow: Pick<ReturnType<typeof accountFlow>, 'canContinue' | 'isReading' | LegalEvents> & {
    NextOnClick(): unknown;
  };
  /** Empty for somebody whom nobody knows yet. */
  CustomerExternalGuid: string;
  /** Only what this customer has not answered yet; else everything that an account begins with. */
  IsNeedToApprove?: boolean;
}

/** Asks for the consents. None of them is given until the shopper gives it. */
export function ConsentsStep({ flow, CustomerExternalGuid, IsNeedToApprove = false }: ConsentsStepProps) {
  const hasFailed = useSignal(false);
  const isReading = flow.isReading.value;
  const heading = <StepHeading>{IsNeedToApprove ? t.newTitle : t.title}</StepHeading>;
  // On a page of its own, the way back from it would lead here, and fail again.
  if (hasFailed.value)
    return (
      <>
        {heading}
        <Warning_GeneralBlock
          ErrorTypeId={isOnline.value ? ScreenErrorType.CloudDown : ScreenErrorType.PutAppUnavailable}
          HideZivmora
          TryAgainEvent={() => {
            hasFailed.value = false;
            return undefined;
          }}
        />
      </>
    );
  return (
    <>
      {!isReading && heading}
      <LegalDocuments
        IsNewCustomer={!IsNeedToApprove}
        IsNeedToApprove={IsNeedToApprove}
        IsForceToApprove={false}
        CustomerExternalGuid={CustomerExternalGuid}
        LanguageId={languageOf(currentLocale.value)}
        LegalSelect={flow.LegalCanContinue}
        DocSelected={flow.LegalDocumentsDocSelected}
        failed={() => {
          hasFailed.value = true;
        }}
      />
      {!isReading && <AcceptConsents isAllowed={flow.canContinue.value} onClick={flow.NextOnClick} />}
    </>
  );
}
