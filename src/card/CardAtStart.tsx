/*
 * Draws the customer's card as a button with its code and number, or nothing while the phone has
 * no card number.
 */
import { cardCopy } from '../phoneData/customer/cardCopy.ts';
import type { Onward } from '../runtime/work/Way.ts';
import { CodePicture } from './code/CodePicture.tsx';
import { useCardCode } from './code/useCardCode.ts';
import { FirstPageCard } from './FirstPageCard.tsx';

/** The card's code on the welcome section. */
export function CardAtStart({ onClick }: { onClick(): Onward }) {
  // The same `false` that `VirtCard2COPY` passes for a hidden or offline card: only the customer's
  // number is drawn here.
  const { CustomerCardNumber } = useCardCode(false);
  if (!cardCopy.CardNumber.value) return null;
  return (
    <FirstPageCard digits={CustomerCardNumber.value} onClick={onClick}>
      <CodePicture text={CustomerCardNumber.value} isKept />
    </FirstPageCard>
  );
}
