import { useComputed, useSignal } from '@preact/signals';
import { TimerCircleWithTime } from '../../components/shakeGame/TimerCircleWithTime.tsx';
import { useInterval } from '../../runtime/work/timers.ts';

interface WaitForGameProps {
  end: number;
  onEnd(): void;
}

/** The hours and minutes until a game opens, rounded up: the last minute is "01". */
export function WaitForGame({ end, onEnd }: WaitForGameProps) {
  const left = useSignal(end - Date.now());
  const minutes = useComputed(() => Math.ceil(Math.max(0, left.value) / 60_000)).value;
  useInterval(() => {
    left.value = end - Date.now();
    if (left.value < 0) onEnd();
  }, 1000);
  return (
    <>
      <TimerCircleWithTime JolteramaTimeType="Hour" TimeInteger={Math.floor(minutes / 60)} />
      <TimerCircleWithTime JolteramaTimeType="Minute" TimeInteger={minutes % 60} />
    </>
  );
}
