import { useEffect, useRef } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { PhoneNumberLocalWhitValidation } from '../../common/phone/PhoneNumberLocalWhitValidation.tsx';
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { texts } from '../../runtime/values/texts.ts';
import { RecaptchaV3Execute } from './RecaptchaV3Execute.ts';

const t = texts({
  'pl-PL': {
    title: 'Podaj numer telefonu',
    why: 'Wyślemy na niego SMS z kodem.',
  },
  'en-001': {
    title: 'Enter your phone number',
    why: 'We’ll send you a code by SMS.',
  },
});

interface Inputs {
  /** A number from before, to begin with. */
  InputPhone: string;
  CheckboxSiteKey2: string;
  /** A valid number has to come with a token. */
  EnableRecaptcha: boolean;
  /** The number has its calling code in front, and no plus. */
  EventPhoneNumberTyped(PhoneNumber: string, IsValid: boolean, CountryCode: string, Token: string): unknown;
}

/** Takes the number to which the code is to go. */
export function Registration_PhoneNumber(inputs: Inputs) {
  const { InputPhone, CheckboxSiteKey2, EnableRecaptcha, EventPhoneNumberTyped } = inputs;
  useEffect(() => logPageView('Onboarding2Step'), []);

  const latest = useRef<[PhoneNumber: string, IsValid: boolean, CountryCode: string]>(['', false, '']);
  const PhoneNumberPhoneEntered = async (Phone: string, CountryCode: string, IsValid: boolean) => {
    latest.current = [CountryCode + Phone.replace(/\D/g, ''), IsValid, CountryCode];
    const isToBeProved = IsValid && EnableRecaptcha;
    // Without a token the number goes on all the same: the host gets one before it sends the code.
    const Token = isToBeProved ? await RecaptchaV3Execute(CheckboxSiteKey2, 'ValidatePhone') : '';
    // The shopper may have typed on meanwhile.
    EventPhoneNumberTyped(...latest.current, Token ?? '');
  };
  return (
    <>
      <StepHeading>{t.title}</StepHeading>
      <p>{t.why}</p>
      <PhoneNumberLocalWhitValidation
        InputPhone={InputPhone}
        IsPhoneMandatory
        PhoneEntered={PhoneNumberPhoneEntered}
      />
    </>
  );
}
