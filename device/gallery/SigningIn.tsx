/*
 * Shows the welcome page, and the page for the code from a text message as it looks once a code
 * has been refused. The refusal is passed in as text, and both callbacks resolve at once, so no
 * message is sent.
 */
import { LayoutBlank } from '../../src/components/layouts/LayoutBlank.tsx';
import { Registration_VerifyCode } from '../../src/onboarding/code/Registration_VerifyCode.tsx';
import { WelcomeWidget } from '../../src/onboarding/welcome/WelcomeWidget.tsx';
import { texts } from '../../src/runtime/values/texts.ts';

const t = texts({
  'pl-PL': { refusal: 'To nie jest właściwy kod.' },
  'en-001': { refusal: 'That is not the right code.' },
});

export const Welcome = () => <WelcomeWidget />;

/** After a wrong code. */
export const CodeFromSms = () => (
  <LayoutBlank>
    <div class="stack">
      <Registration_VerifyCode
        PhoneNumber="48500000001"
        ClearInputs={false}
        refusal={t.refusal}
        PinCodeTyped={async () => {}}
        SendCode={async () => {}}
      />
    </div>
  </LayoutBlank>
);
