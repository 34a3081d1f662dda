import { useSignal } from '@preact/signals';
import { useContext, useEffect, useState } from 'preact/hooks';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../../common/analytics/logTap.ts';
import { ShakeIt as Shaking } from '../../components/shakeGame/ShakeIt.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { OwnPlace } from '../../runtime/taps/OwnPlace.ts';
import { texts } from '../../runtime/values/texts.ts';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';
import { forPlace } from '../../runtime/work/run.ts';
import { KippletsSuccess } from '../../screens/offers.ts';
import { toSection } from '../../shell/toSection.ts';
import { LocalJ4y } from '../../store/offers/LocalJ4y.ts';
import { Layout_Zivrana } from '../../theme/layouts/Layout_Zivrana.tsx';
import { goHome } from '../goHome.ts';
import { isPlayed } from './DisableShakeWidget.ts';
import { GameRefused } from './GameRefused.tsx';
import { type Refusal, revealOffer } from './revealOffer.ts';

const t = texts({
  'pl-PL': { revealing: 'Odkrywamy Twoją okazję…' },
  'en-001': { revealing: 'Revealing your offer…' },
});

const logShake = () => AddAnalyticsLog('shake_jolterama', { shake: 'true' });

/** The shake game. Whoever has played it already, or has no offers, is led to the home section. */
export function ShakeIt({ IsJolterama2 }: { IsJolterama2: boolean }) {
  const [isOver] = useState(() => isPlayed(IsJolterama2));
  const refusal = useSignal<Refusal>();
  useBackKey(goHome);
  const at = useContext(OwnPlace);
  useEffect(() => {
    void forPlace(at, async () => {
      if (isOver || !(await LocalJ4y.rows({ limit: 1 })).length) return toSection(HomeSection.Home);
      return logPageView('ShakeIt');
    });
  }, [isOver, at]);

  const [revealing] = useState(() => new OneAtATime());
  const JolteramaShakeIt_Nem = () =>
    revealing.run(async () => {
      const result = await revealOffer(IsJolterama2).catch((failure) => {
        // The game has had its shakes: without this page nobody could go on.
        refusal.value = 'not now';
        throw failure;
      });
      if ('won' in result)
        return to(KippletsSuccess, { OfferExtId: result.won, IsJolterama2nd: IsJolterama2 });
      refusal.value = result.refusal;
      return undefined;
    });
  if (isOver) return null;
  return (
    <Layout_Zivrana title="Jolterama" EventHeaderLeft={goHome} ExtendedClass="layout-background-yellow">
      {refusal.value ? (
        <GameRefused refusal={refusal.value} onRetry={() => (refusal.value = undefined)} />
      ) : (
        <>
          {/* Who has shaken the phone has tapped nothing that could show it. */}
          {revealing.isRunning.value && <span class="spinner" role="status" aria-label={t.revealing} />}
          <Shaking ReachMaxShakes={JolteramaShakeIt_Nem} OnShakeButtonClick={logShake} />
        </>
      )}
    </Layout_Zivrana>
  );
}
