import { useModel } from '@preact/signals';
import { useContext, useLayoutEffect, useState } from 'preact/hooks';
import { HeaderRow } from '../../components/layouts/HeaderRow.tsx';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { texts } from '../../runtime/values/texts.ts';
import { forPlace } from '../../runtime/work/run.ts';
import { Registration_VerifyCode } from '../code/Registration_VerifyCode.tsx';
import { LoggingIn } from '../login/LoggingIn.tsx';
import { CaptchaNotice } from './CaptchaNotice.tsx';
import { NewNumberHelp } from './NewNumberHelp.tsx';
import { PhoneRegistration } from './PhoneRegistration.ts';
import type { PhoneRegistrationEvents } from './phoneSteps.ts';
import { Registration_NoAccount } from './Registration_NoAccount.tsx';
import { Registration_PhoneNumber } from './Registration_PhoneNumber.tsx';

const t = texts({
  'pl-PL': {
    next: 'Dalej',
    joinCard: 'POWIĄŻ Z ISTNIEJĄCĄ KARTĄ',
    ownCard: 'Masz plastikową kartę? Wróć i podaj numer telefonu, który jest z nią połączony.',
    newCard: 'UTWÓRZ NOWĄ KARTĘ',
  },
  'en-001': {
    next: 'Next',
    joinCard: 'LINK AN EXISTING CARD',
    ownCard: 'Do you have a plastic card? Go back and enter the phone number that belongs to it.',
    newCard: 'CREATE A NEW CARD',
  },
});

type Flow = InstanceType<typeof PhoneRegistration>;

interface PhoneRegistrationMainProps extends PhoneRegistrationEvents {
  /** The shopper has come back from a later step. */
  isBack: boolean;
}

/** The phone part of the sign-in: the number, and the code that is sent to it. */
export function PhoneRegistrationMain({ isBack, ...events }: PhoneRegistrationMainProps) {
  const flow = useModel(() => new PhoneRegistration(events, isBack));
  useBackKey(flow.BackOnClick);
  const at = useContext(OwnPlace);
  useLayoutEffect(() => void forPlace(at, flow.resume), [flow, at]);
  if (flow.isResuming.value)
    return <LoggingIn isAtWork={flow.isAtWork.value} logIn={flow.resume} Back={flow.BackOnClick} />;
  const Step = steps[flow.step.value];
  return (
    <>
      <HeaderRow EventHeaderLeft={flow.BackOnClick} />
      <div class="stack">
        <Step flow={flow} />
      </div>
    </>
  );
}

function NumberStep({ flow }: { flow: Flow }) {
  const { Enable = false, CheckboxSiteKey = '' } = flow.captcha.siteProperty.value ?? {};
  // Only the number at the beginning: what is typed from here on must not be written into the field again.
  const [InputPhone] = useState(flow.phoneNumber.peek());
  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    return flow.NextOnClick();
  };
  return (
    <form class="stack" onSubmit={submit}>
      <Registration_PhoneNumber
        InputPhone={InputPhone}
        CheckboxSiteKey2={CheckboxSiteKey}
        EnableRecaptcha={Enable}
        EventPhoneNumberTyped={flow.takeNumber}
      />
      <button type="submit" class="btn btn-primary" disabled={!flow.canContinue.value}>
        {t.next}
      </button>
      {Enable && <CaptchaNotice />}
    </form>
  );
}

const CodeStep = ({ flow }: { flow: Flow }) => (
  <>
    <Registration_VerifyCode
      // After another code was sent, the boxes are empty and the wait for the SMS begins again.
      key={flow.sentCodes.value}
      PhoneNumber={flow.phoneNumber.value}
      isNewCode={flow.isNewCode.value}
      ClearInputs={flow.clearInput.value}
      refusal={flow.refusal.value}
      PinCodeTyped={flow.PinCodeTyped}
      SendCode={flow.SendCode}
    />
    <NewNumberHelp />
  </>
);

const NoAccountStep = ({ flow }: { flow: Flow }) => (
  <>
    <Registration_NoAccount hasEnded={flow.hasEnded.value} />
    <div class="stack tight">
      <button type="button" class="btn" disabled aria-describedby="own-card">
        {t.joinCard}
      </button>
      <p class="hint" id="own-card">
        {t.ownCard}
      </p>
      <NewNumberHelp />
    </div>
    <button type="button" class="btn btn-primary" onClick={flow.createCard}>
      {t.newCard}
    </button>
  </>
);

const steps = { SendSms: NumberStep, PinCode: CodeStep, NoAccount: NoAccountStep };
