import { useSignal } from '@preact/signals';
import { useRef } from 'preact/hooks';
import { AddAnalyticsLog } from '../../../common/analytics/AddAnalyticsLog.ts';
import { useInterval } from '../../../runtime/work/timers.ts';
import './countDown.css';

const seconds = 45;

/**
 * Counts down the time that a bank usually takes. It goes by the clock, because timers stop while the shopper is in the
 * banking app.
 */
export function CountDown({ TimeExpired }: { TimeExpired(): void }) {
  const Timer = useSignal(seconds);
  const end = useRef(Date.now() + seconds * 1000);
  useInterval(() => {
    Timer.value = Math.max(0, Math.round((end.current - Date.now()) / 1000));
    if (Timer.peek()) return;
    AddAnalyticsLog('blik_time', { blik_time: String(seconds) });
    TimeExpired();
  }, 1000);
  return (
    <div class="count-down" role="timer">
      <b>{Timer}</b>
      <progress max={seconds} value={Timer} aria-hidden="true" />
    </div>
  );
}
