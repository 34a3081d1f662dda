import { LotteryIcon } from './LotteryIcon.tsx';

interface SendingParticipationsProps {
  EventGoToLotteryTermsAndConditions(): unknown;
}

/** The checkbox is the reader's own note: it is neither kept nor sent. */
export const SendingParticipations = (events: SendingParticipationsProps) => (
  <>
    <h2>Zgłoszenia do losowania</h2>
    <div class="row">
      <LotteryIcon name="Ticket" />
      <strong>Zgłoszenia w aplikacji: 0</strong>
    </div>
    <p>Ta strona tylko informuje: aplikacja nie wysyła zgłoszeń.</p>
    <label>
      <input type="checkbox" />
      <span>Znam zasady loterii</span>
    </label>
    <button type="button" class="btn-text" onClick={events.EventGoToLotteryTermsAndConditions}>
      Przeczytaj zasady
    </button>
  </>
);
