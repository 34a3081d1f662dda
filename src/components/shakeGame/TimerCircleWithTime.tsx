import { useEffect, useState } from 'preact/hooks';
import { texts } from '../../runtime/values/texts.ts';
import { useTimeout } from '../../runtime/work/timers.ts';
import './timerCircle.css';

const t = texts({ 'pl-PL': { hours: 'godz.', minutes: 'min' }, 'en-001': { hours: 'h', minutes: 'min' } });

export const JolteramaTimeType = { Hour: 'Hour', Minute: 'Minute' } as const;
export type JolteramaTimeType = (typeof JolteramaTimeType)[keyof typeof JolteramaTimeType];

/** How many hours or minutes a full ring stands for. */
const full = { [JolteramaTimeType.Hour]: 2, [JolteramaTimeType.Minute]: 60 };

interface TimerCircleWithTimeProps {
  /** Whole hours or minutes left. */
  TimeInteger?: number;
  JolteramaTimeType?: JolteramaTimeType;
}

/** A number in a ring, which shows how much of the time is left. */
export function TimerCircleWithTime({
  TimeInteger = 0,
  JolteramaTimeType: unit = JolteramaTimeType.Minute,
}: TimerCircleWithTimeProps) {
  // The ring is full at first, and then shows what is left.
  const [shown, show] = useState<number>();
  useTimeout(() => show(TimeInteger), 500);
  useEffect(() => {
    if (shown !== undefined && TimeInteger >= 0) show(TimeInteger);
  }, [shown, TimeInteger]);
  const share = shown === undefined ? 1 : Math.min(1, shown / full[unit]);
  return (
    <p class="timer-circle" style={{ '--share': `${share * 100}%` }}>
      <b>{shown === undefined ? '' : String(shown).padStart(2, '0')}</b>
      {unit === JolteramaTimeType.Hour ? t.hours : t.minutes}
    </p>
  );
}
