import { texts } from '../runtime/values/texts.ts';
import { cardCopy } from '../store/customer/cardCopy.ts';
import './card.css';
import { CardNumber } from './code/CardNumber.tsx';
import { CodePicture } from './code/CodePicture.tsx';
import { useCardCode } from './code/useCardCode.ts';

const t = texts({
  'pl-PL': { show: 'Pokaż kartę przy kasie' },
  'en-001': { show: 'Show the card at the till' },
});

/** The card's code on the app's first page. A tap brings the card itself, in full light. */
export function CardAtStart({ onClick }: { onClick(): unknown }) {
  const { CustomerCardNumber } = useCardCode(false);
  if (!cardCopy.CardNumber.value) return null;
  return (
    <button type="button" class="card-face" onClick={() => onClick()}>
      <span class="visually-hidden">{t.show}</span>
      <span class="card-face-field">
        <CodePicture text={CustomerCardNumber.value} isKept />
        <CardNumber digits={CustomerCardNumber.value} />
      </span>
    </button>
  );
}
