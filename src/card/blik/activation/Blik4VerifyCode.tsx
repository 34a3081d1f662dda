/*
 * Watches an activation while the shopper confirms it in the banking app, then leads to its
 * outcome. The first render settles which code to send and whether there is anything to wait for;
 * an effect then starts the activation, if there is a code, and watches it until the component
 * goes. Leaving the page ends only the watching, while the button cancels the activation itself.
 * With nothing to wait for, the field for the code is drawn instead.
 */
import { useSignal } from '@preact/signals';
import { useContext, useEffect, useState } from 'preact/hooks';
import { Zivrana } from '../../../phoneData/Zivrana.ts';
import { upTo } from '../../../runtime/navigation/navigation.ts';
import { OwnPlace } from '../../../runtime/navigation/OwnPlace.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { OneAtATime } from '../../../runtime/work/OneAtATime.ts';
import { forPlace } from '../../../runtime/work/run.ts';
import { Way } from '../../../runtime/work/Way.ts';
import { Blik3Code as codeEntry } from '../../../screens/blik.ts';
import { BlikPage } from '../BlikPage.tsx';
import { GoToStartingPoint } from '../GoToStartingPoint.ts';
import { Blik3Code } from './Blik3Code.tsx';
import { cancelActivation, StartBlikActivation, watchActivation } from './blikActivation.ts';
import { CountDown } from './CountDown.tsx';
import { toOutcome } from './toOutcome.ts';
import { takeCode } from './typedCode.ts';

const t = texts({
  'pl-PL': {
    heading: 'Potwierdź w aplikacji banku',
    text: 'Otwórz aplikację banku i dodaj Zivranę do zaufanych sprzedawców. Wynik zobaczysz tutaj.',
    late: 'Bank jeszcze nie odpowiedział. Czekamy dalej. Możesz też anulować i spróbować z nowym kodem.',
    later: 'Możesz stąd wyjść: sprawdzimy wynik, gdy znów otworzysz kartę.',
    cancel: 'Anuluj aktywację',
  },
  'en-001': {
    heading: 'Confirm in your banking app',
    text: 'Open your banking app and add Zivrana to your trusted merchants. You’ll see the result here.',
    late: 'Your bank has not replied yet. We are still waiting. You can also cancel and try again with a new code.',
    later: 'You can leave this screen. We’ll check the result the next time you open your card.',
    cancel: 'Cancel activation',
  },
});

/** Leads back to the field for the code, and tells there why the last one was refused. */
function toNewCode(refusal: unknown): Way {
  const way = upTo(codeEntry);
  way.hear();
  return new Way(refusal, async () => {
    // Comes first, so that the refusal is thrown when the shopper is already back at the field.
    await way.take();
    throw refusal;
  });
}

/** Waits for the bank's decision. If no activation is under way, it asks for a code. */
export function Blik4VerifyCode({ OnlyWaiting }: { OnlyWaiting: boolean }) {
  const at = useContext(OwnPlace);
  // The initialiser runs once for each mounted component, so rendering again does not take a code
  // a second time. With `OnlyWaiting` none is taken, and only an activation begun earlier can be
  // waited for.
  const [ValidationCode] = useState(() => (OnlyWaiting ? '' : takeCode()));
  // Read once, without subscribing. The flag falls when an activation ends, and following it would
  // swap this page for the code field before the outcome is shown.
  const [isWaiting] = useState(() => ValidationCode !== '' || Zivrana.IsStartBlikActivation.peek());
  const [cancelling] = useState(() => new OneAtATime());
  const IsTimeExpire = useSignal(false);
  useEffect(() => {
    const left = new AbortController();
    const OnReady = async () => {
      try {
        await watchActivation(left.signal);
      } catch (failure) {
        // While the shopper is cancelling, only the outcome of that is told.
        if (cancelling.isRunning.peek()) return undefined;
        // Without an activation under way, the failure is that the code was refused.
        if (left.signal.aborted || Zivrana.IsStartBlikActivation.peek()) throw failure;
        return toNewCode(failure);
      }
      return toOutcome();
    };
    // Not awaited: a refused code comes out as a failure of `watchActivation`, where `OnReady`
    // turns it into the way back to the field.
    if (ValidationCode) StartBlikActivation(ValidationCode);
    if (isWaiting) void forPlace(at, OnReady);
    // Also marks this run as left, so a failure that arrives afterwards is thrown on and does not
    // lead to the code field.
    return () => left.abort();
  }, [at, ValidationCode, isWaiting, cancelling]);

  // Stands after the hooks above, which must run whichever page is drawn.
  if (!isWaiting) return <Blik3Code />;
  // Only swaps the text and takes the countdown away. The watching goes on, and a late answer from
  // the bank still leads to its outcome.
  const TimeExpired = () => {
    IsTimeExpire.value = true;
  };
  // Runs through the object whose `isRunning` the effect looks at, which is how `OnReady` knows to
  // keep quiet about a failure in the meantime.
  const cancel = () =>
    cancelling.run(async () => {
      await cancelActivation();
      return toOutcome();
    });
  return (
    <BlikPage
      page_title="BlikVerifyCode"
      back={() => GoToStartingPoint('SlideFromLeft')}
      icon="clock"
      heading={t.heading}
      actions={[{ label: t.cancel, act: cancel, isQuiet: true }]}
    >
      <p role="status">{IsTimeExpire.value ? t.late : t.text}</p>
      {!IsTimeExpire.value && <CountDown TimeExpired={TimeExpired} />}
      <p class="hint">{t.later}</p>
    </BlikPage>
  );
}
