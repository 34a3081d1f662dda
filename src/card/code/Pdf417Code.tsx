import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { CardNumber } from './CardNumber.tsx';
import { CodePicture } from './CodePicture.tsx';
import '../card.css';
import { profilePayments } from '../payment/payments.ts';
import { useCardCode } from './useCardCode.ts';

/** The card's code as a part of the customer's profile. */
export function Pdf417Code() {
  const code = useCardCode(true, profilePayments);
  if (!cardCopy.CardNumber.value) return null;
  return (
    <div class="card-face-field">
      <CodePicture text={code.QrCodeData.value} />
      <CardNumber digits={code.CustomerCardNumber.value} />
    </div>
  );
}
