import { useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { usePushNotices } from '../../components/layouts/usePushNotices.ts';
import { texts } from '../../runtime/values/texts.ts';
import { onLifeCycle } from '../../runtime/work/lifeCycle.ts';
import './splash.css';
import { upgradePercentage } from './upgradePercentage.ts';

const t = texts({
  'pl-PL': { loading: 'Uruchamiamy aplikację…' },
  'en-001': { loading: 'Starting the app…' },
});

/** Shown until the first screen has loaded. A quick start shows no spinner. */
export function Splash() {
  const percentage = useSignal(0);
  usePushNotices();
  useEffect(
    () =>
      onLifeCycle('upgradeProgress', (progress) => {
        percentage.value = upgradePercentage(progress);
      }),
    [percentage],
  );
  return (
    <main class="splash">
      <div class="splash-wait" role="status" aria-label={t.loading}>
        <span class="spinner" />
        {percentage.value > 0 && <progress max={100} value={percentage} aria-label={t.loading} />}
      </div>
    </main>
  );
}
