import { cardCopy } from '../phoneData/customer/cardCopy.ts';
import { CardFace } from './CardFace.tsx';
import { CardNumber } from './code/CardNumber.tsx';
import { CodePicture } from './code/CodePicture.tsx';
import { useCardCode } from './code/useCardCode.ts';
import { useDisplayLight } from './light/useDisplayLight.ts';
import { NoCard } from './NoCard.tsx';
import { PhonePayment } from './payment/PhonePayment.tsx';
import { cardPayments, type Payments } from './payment/payments.ts';

export interface VirtCardProps {
  /** Makes no calls: the code holds only the card's number, and does not pay. */
  IsOffline?: boolean;
  /** The host sets the display's brightness. */
  IsFromSplash?: boolean;
  /** `false` while the host keeps the card hidden. */
  isShown?: boolean;
  payments?: Payments;
}

/** The loyalty card as a till's scanner reads it. */
export function VirtCard2COPY({
  IsOffline = false,
  IsFromSplash = false,
  isShown = true,
  payments = cardPayments,
}: VirtCardProps) {
  const code = useCardCode(isShown && !IsOffline, payments);
  useDisplayLight(isShown && !IsFromSplash);
  if (!cardCopy.CardNumber.value) return <NoCard />;
  return (
    <div class="virt-card">
      <CardFace>
        <CodePicture text={(IsOffline ? code.CustomerCardNumber : code.QrCodeData).value} isKept />
        <CardNumber digits={code.CustomerCardNumber.value} />
      </CardFace>
      {!IsOffline && <PhonePayment payment={code.payment.value} askAgain={code.askAgain} isShown={isShown} />}
    </div>
  );
}
