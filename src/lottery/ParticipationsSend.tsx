import { texts } from '../runtime/values/texts.ts';
import type { Onward } from '../runtime/work/Way.ts';
import prize from './LotteryPrize.png';
import './lottery.css';

const t = texts({
  'pl-PL': {
    text: 'Żadne zgłoszenie nie zostało wysłane i nie bierzesz teraz udziału w losowaniu.',
    back: 'Wróć do loterii',
  },
  'en-001': {
    text: 'No entry has been sent, and you are not taking part in a draw now.',
    back: 'Back to the lottery',
  },
});

/** Says that the app has sent no entry, so that no customer believes to take part in a draw. */
export const ParticipationsSend = ({ GoBack }: { GoBack(): Onward }) => (
  <>
    <img class="lottery-prize" src={prize} alt="" />
    <p>{t.text}</p>
    <button type="button" class="btn btn-primary" onClick={GoBack}>
      {t.back}
    </button>
  </>
);
