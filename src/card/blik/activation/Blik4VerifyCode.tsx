import { useModel, useSignal } from '@preact/signals';
import { useContext, useEffect } from 'preact/hooks';
import { performanceTraces } from '../../../platform/reports/performanceTraces.ts';
import { to } from '../../../runtime/navigation/navigation.ts';
import { OwnPlace } from '../../../runtime/taps/OwnPlace.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { background, forPlace } from '../../../runtime/work/run.ts';
import { Blik51CodeCancel } from '../../../screens/blik.ts';
import { BlikPage } from '../BlikPage.tsx';
import { GoToStartingPoint } from '../GoToStartingPoint.ts';
import { Activation } from './Activation.ts';
import { Blik3Code } from './Blik3Code.tsx';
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

const measure = (moment: 'start' | 'stop') =>
  background('performance trace', async () => (await performanceTraces())?.[moment]('Blik4VerifyCode'));

/** Waits for the bank. With nothing to wait for, it asks for a code. */
export function Blik4VerifyCode({ OnlyWaiting }: { OnlyWaiting: boolean }) {
  const at = useContext(OwnPlace);
  const activation = useModel(
    () => new Activation({ ValidationCode: OnlyWaiting ? '' : takeCode(), at, ended: toOutcome }),
  );
  const IsTimeExpire = useSignal(false);
  useEffect(() => {
    measure('start');
    void forPlace(at, activation.OnReady).then(() => measure('stop'));
    return activation.OnDestroy;
  }, [activation, at]);

  if (!activation.IsRunning.value) return <Blik3Code />;
  const TimeExpired = () => {
    IsTimeExpire.value = true;
  };
  const cancel = async () => (await activation.Cancel()) ?? to(Blik51CodeCancel);
  return (
    <BlikPage
      page_title="BlikVerifyCode"
      back={() => GoToStartingPoint('SlideFromLeft')}
      icon="clock"
      heading={t.heading}
      actions={[{ label: t.cancel, act: cancel, isQuiet: true }]}
    >
      <p>{IsTimeExpire.value ? t.late : t.text}</p>
      {!IsTimeExpire.value && <CountDown TimeExpired={TimeExpired} />}
      <p class="hint">{t.later}</p>
    </BlikPage>
  );
}
