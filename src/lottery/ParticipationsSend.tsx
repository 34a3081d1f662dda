import type { Onward } from '../runtime/work/Way.ts';
import prize from './LotteryPrize.png';
import './lottery.css';

/** Nothing is sent from the app, and nobody may believe to be in a draw. */
export const ParticipationsSend = ({ GoBack }: { GoBack(): Onward }) => (
  <>
    <h2>Aplikacja nie wysyła zgłoszeń</h2>
    <img class="lottery-prize" src={prize} alt="" />
    <p>Żadne zgłoszenie nie zostało wysłane i nie bierzesz teraz udziału w losowaniu.</p>
    <button type="button" class="btn btn-primary" onClick={GoBack}>
      Wróć do loterii
    </button>
  </>
);
