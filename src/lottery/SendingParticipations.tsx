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
      <span class="grow stack tight">
        <strong>Zgłoszenia w aplikacji: 0</strong>
        <small class="hint">Najbliższe losowanie: termin jest w regulaminie loterii</small>
      </span>
    </div>
    <p>Ta strona tylko informuje: aplikacja nie wysyła zgłoszeń.</p>
    <div class="stack tight">
      {/* The tick is the shopper's own: it is neither sent nor kept. */}
      <label>
        <input type="checkbox" />
        Akceptuję zasady loterii
      </label>
      <button type="button" class="btn-text" onClick={events.EventGoToLotteryTermsAndConditions}>
        Przeczytaj zasady
      </button>
    </div>
  </>
);
