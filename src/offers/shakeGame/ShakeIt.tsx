import { useSignal } from '@preact/signals';
import { useContext, useEffect, useState } from 'preact/hooks';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../../common/analytics/logTap.ts';
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { ShakeIt as Shaking } from '../../components/shakeGame/ShakeIt.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import { LocalJ4y } from '../../phoneData/offers/LocalJ4y.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { texts } from '../../runtime/values/texts.ts';
import { forPlace } from '../../runtime/work/run.ts';
import { KippletsSuccess } from '../../screens/offers.ts';
import { toSection } from '../../shell/toSection.ts';
import { goHome } from '../goHome.ts';
import { isPlayed } from './DisableShakeWidget.ts';
import { GameRefused } from './GameRefused.tsx';
import { type Refusal, revealOffer } from './revealOffer.ts';

const t = texts({
  'pl-PL': { revealing: 'Odkrywamy Twoją okazję…' },
  'en-001': { revealing: 'Revealing your offer…' },
});

const logShake = () => AddAnalyticsLog('shake_jolterama', { shake: 'true' });

/** The shake game. It leads to the home section if it has been played already, or if there are no personal offers. */
export function ShakeIt({ IsJolterama2 }: { IsJolterama2: boolean }) {
  const [isOver] = useState(() => isPlayed(IsJolterama2));
  const step = useSignal<'shaking' | 'revealing' | Refusal>('shaking');
  useBackKey(goHome);
  const at = useContext(OwnPlace);
  useEffect(() => {
    void forPlace(at, async () => {
      if (isOver || !(await LocalJ4y.rows({ limit: 1 })).length) return toSection(HomeSection.Home);
      return logPageView('ShakeIt');
    });
  }, [isOver, at]);

  const reveal = async () => {
    step.value = 'revealing';
    const result = await revealOffer(IsJolterama2).catch((failure) => {
      // The failure is shown as a message, and the shopper can shake again.
      step.value = 'shaking';
      throw failure;
    });
    if ('won' in result) return to(KippletsSuccess, { OfferExtId: result.won, IsJolterama2nd: IsJolterama2 });
    step.value = result.refusal;
    return undefined;
  };
  if (isOver) return null;
  return (
    <Layout_Zivrana title="Jolterama" EventHeaderLeft={goHome} ExtendedClass="layout-background-yellow">
      {step.value === 'shaking' ? (
        <Shaking ReachMaxShakes={reveal} OnShakeButtonClick={logShake} />
      ) : step.value === 'revealing' ? (
        <BlankSlate icon="gift" title={t.revealing}>
          <span class="spinner" role="status" aria-label={t.revealing} />
        </BlankSlate>
      ) : (
        <GameRefused refusal={step.value} onRetry={() => (step.value = 'shaking')} />
      )}
    </Layout_Zivrana>
  );
}
