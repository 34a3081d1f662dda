import { useModel } from '@preact/signals';
import { useContext, useEffect, useRef } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { FromatPhone } from '../../common/phone/FromatPhone.ts';
import { Spoken } from '../../components/messages/Spoken.tsx';
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { SetStepBack } from '../../phoneData/activity/AddActivity.ts';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { texts } from '../../runtime/values/texts.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { useWork } from '../../runtime/work/useWork.ts';
import { CodeEntry } from './CodeEntry.ts';
import { logCodeStep } from './logCodeStep.ts';
import { PinDigit } from './PinDigit.tsx';
import { readCodeFromSms } from './readCodeFromSms.ts';
import { SendAgain } from './SendAgain.tsx';
import { codeLength } from './typedDigits.ts';
import './code.css';

const t = texts({
  'pl-PL': {
    title: 'Wpisz kod z SMS-a',
    newTitle: 'Wpisz nowy kod',
    sent: 'Wysłaliśmy go na numer',
    digit: (position: number) => `Cyfra ${position} z ${codeLength}`,
    next: 'Dalej',
    checking: 'Sprawdzamy kod…',
  },
  'en-001': {
    title: 'Enter the code from the SMS',
    newTitle: 'Enter the new code',
    sent: 'We have sent it to',
    digit: (position: number) => `Digit ${position} of ${codeLength}`,
    next: 'Next',
    checking: 'Checking the code…',
  },
});

const positions = Array.from({ length: codeLength }, (_, at) => at + 1);

interface Inputs {
  /** The number that the code was sent to, with its calling code. */
  PhoneNumber: string;
  /** It was sent in place of another code. */
  isNewCode?: boolean;
  /** Each change of this value clears the boxes. */
  ClearInputs: boolean;
  /** Why the last code was refused; empty when none was. */
  refusal: string;
  /** Checks a complete code. The step is busy until the answer is there. */
  PinCodeTyped(PinCode: string): Promise<unknown>;
  /** Sends another code. Ends when it is on its way. */
  SendCode(): Promise<unknown>;
}

/** Asks for the code from the SMS. It can be typed, pasted or read by the phone. */
export function Registration_VerifyCode(inputs: Inputs) {
  const { PhoneNumber, ClearInputs, refusal, PinCodeTyped, SendCode } = inputs;
  const at = useContext(OwnPlace);
  const boxes = useRef<HTMLFieldSetElement>(null);
  const focusBox = (position: number) =>
    boxes.current?.querySelectorAll('input')[position - 1]?.focus({ preventScroll: true });
  const entry = useModel(() => new CodeEntry({ PinCodeTyped, focusBox }));
  const typed = entry.typed.value;
  // Read out with the first box, too.
  const title = inputs.isNewCode ? t.newTitle : t.title;

  useEffect(() => entry.clear(), [entry, PhoneNumber, ClearInputs]);
  useEffect(() => logPageView('Onboarding3Step'), []);
  useWork('readCodeFromSms', (left) => readCodeFromSms(left, at, entry.handOver), [entry, at]);

  const sendAgain = async () => {
    await tolerate('SetStepBack', () => SetStepBack(2));
    logCodeStep({ Type: 'receivedSMS', Message: 'Resend sms', Action: 'ResendPinCodeClick' }, 2);
    await SendCode();
  };

  return (
    <>
      <StepHeading>{title}</StepHeading>
      <p>
        {t.sent} <b class="sent-to">{FromatPhone(PhoneNumber)}</b>.
      </p>
      <fieldset class="pin" ref={boxes} aria-label={title}>
        {positions.map((position) => (
          <PinDigit
            key={position}
            Digit={typed[position - 1] ?? ''}
            label={t.digit(position)}
            isWrong={typed === '' && refusal !== ''}
            isNext={position <= typed.length + 1}
            DigitEntered={(digits) => entry.DigitEntered(digits, position)}
            GoBack={() => entry.DigitPrevious(position)}
            onFocus={() =>
              position > entry.typed.peek().length + 1 && focusBox(entry.typed.peek().length + 1)
            }
          />
        ))}
      </fieldset>
      <p class="pin-refusal error-text" role="alert">
        {typed === '' && refusal}
      </p>
      <button
        type="button"
        class="btn btn-primary"
        disabled={typed.length < codeLength}
        aria-busy={entry.isChecking.value}
        onClick={entry.NextClick}
      >
        {entry.isChecking.value ? t.checking : t.next}
      </button>
      <Spoken>{entry.isChecking.value && t.checking}</Spoken>
      <SendAgain sendAgain={sendAgain} />
    </>
  );
}
