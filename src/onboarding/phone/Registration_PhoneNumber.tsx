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
  /** The number that the field begins with. */
  InputPhone: string;
  CheckboxSiteKey2: string;
  /** A valid number needs a token of the captcha. */
  EnableRecaptcha: boolean;
  /** The number begins with its calling code, without a plus. */
  EventPhoneNumberTyped(PhoneNumber: string, IsValid: boolean, CountryCode: string, Token: string): unknown;
}

/** Asks for the number that the code is to be sent to. */
export function Registration_PhoneNumber(inputs: Inputs) {
  const { InputPhone, CheckboxSiteKey2, EnableRecaptcha, EventPhoneNumberTyped } = inputs;
  useEffect(() => logPageView('Onboarding2Step'), []);

  const latest = useRef<[PhoneNumber: string, IsValid: boolean, CountryCode: string]>(['', false, '']);
  const PhoneNumberPhoneEntered = async (Phone: string, CountryCode: string, IsValid: boolean) => {
    latest.current = [CountryCode + Phone.replace(/\D/g, ''), IsValid, CountryCode];
    const isToBeProved = IsValid && EnableRecaptcha;
    // The number is passed on even without a token: the host gets one before it sends the code.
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
