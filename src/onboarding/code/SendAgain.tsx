import { useSignal } from '@preact/signals';
import { Spoken } from '../../components/messages/Spoken.tsx';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { useInterval } from '../../runtime/work/timers.ts';
import { DataActionGetTimeout } from '../phone/phoneCalls.ts';

const t = texts({
  'pl-PL': {
    wait: (time: string) => `Nie ma SMS-a? Nowy kod możesz wysłać za ${time}.`,
    again: 'Wyślij nowy kod',
    canSend: 'Możesz wysłać nowy kod.',
  },
  'en-001': {
    wait: (time: string) => `No SMS yet? You can send a new code in ${time}.`,
    again: 'Send a new code',
    canSend: 'You can send a new code.',
  },
});

const inMinutes = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/** Offers another code once the SMS should have arrived. */
export function SendAgain({ sendAgain }: { sendAgain(): unknown }) {
  const now = useSignal(0);
  const tick = () => {
    now.value = Date.now();
  };
  useInterval(tick, 1000);
  // The time at which the wait ends, not the seconds left: phones stop an app's timers while the shopper reads the SMS.
  const findEnd = async () => {
    const { Timeout } = await DataActionGetTimeout();
    tick();
    return now.peek() + Timeout * 1000;
  };
  const end = useData(findEnd, { isOptional: true });
  // When the call has failed, another code can be sent at once.
  const seconds = end.failed.value ? 0 : Math.ceil(((end.value ?? Infinity) - now.value) / 1000);
  return (
    <div class="send-again">
      {seconds <= 0 && (
        <button type="button" class="btn" onClick={() => sendAgain()}>
          {t.again}
        </button>
      )}
      <Spoken>{seconds <= 0 && t.canSend}</Spoken>
      {seconds > 0 && Number.isFinite(seconds) && <p>{t.wait(inMinutes(seconds))}</p>}
    </div>
  );
}
