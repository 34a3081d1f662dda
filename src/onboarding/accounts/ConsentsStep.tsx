import { useSignal } from '@preact/signals';
import { useContext } from 'preact/hooks';
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { Warning_GeneralBlock } from '../../components/warnings/Warning_GeneralBlock.tsx';
import { languageOf } from '../../model/configuration/Language.ts';
import { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { isOnline } from '../../platform/network.ts';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { currentLocale, texts } from '../../runtime/values/texts.ts';
import { forPlace } from '../../runtime/work/run.ts';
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
  /** Empty for a newcomer. */
  CustomerExternalGuid: string;
  /** Asks only for what this customer has not answered yet, not for all documents of a new account. */
  IsNeedToApprove?: boolean;
}

/** Asks for the consents. No box is ticked beforehand. Leads on by itself if there is nothing left to accept. */
export function ConsentsStep({ flow, CustomerExternalGuid, IsNeedToApprove = false }: ConsentsStepProps) {
  const at = useContext(OwnPlace);
  const hasFailed = useSignal(false);
  const isReading = flow.isReading.value;
  const heading = <StepHeading>{IsNeedToApprove ? t.newTitle : t.title}</StepHeading>;
  // The failure is shown here, not on the error screen: going back from there would load this step again, and fail.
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
        nothingLeft={() => void forPlace(at, flow.NextOnClick)}
      />
      {!isReading && <AcceptConsents isAllowed={flow.canContinue.value} onClick={flow.NextOnClick} />}
    </>
  );
}
