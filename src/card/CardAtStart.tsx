import type { Onward } from '../runtime/work/Way.ts';
import { cardCopy } from '../store/customer/cardCopy.ts';
import { CardButton } from './CardButton.tsx';
import { CodePicture } from './code/CodePicture.tsx';
import { useCardCode } from './code/useCardCode.ts';

/** The card's code on the welcome section. */
export function CardAtStart({ onClick }: { onClick(): Onward }) {
  const { CustomerCardNumber } = useCardCode(false);
  if (!cardCopy.CardNumber.value) return null;
  return (
    <CardButton digits={CustomerCardNumber.value} onClick={onClick}>
      <CodePicture text={CustomerCardNumber.value} isKept />
    </CardButton>
  );
}
