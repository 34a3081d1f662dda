import type { Onward } from '../runtime/work/Way.ts';
import { LotteryIcon } from './LotteryIcon.tsx';

interface SendingParticipationsProps {
  EventGoToLotteryTermsAndConditions(): Onward;
}

export const SendingParticipations = (events: SendingParticipationsProps) => (
  <>
    <h2>Zgłoszenia do losowania</h2>
    <div class="row">
      <LotteryIcon name="Ticket" />
      <strong>Zgłoszenia w aplikacji: 0</strong>
    </div>
    <p>Ta strona tylko informuje: aplikacja nie wysyła zgłoszeń.</p>
    <button type="button" class="btn-text" onClick={events.EventGoToLotteryTermsAndConditions}>
      Przeczytaj zasady
    </button>
  </>
);
