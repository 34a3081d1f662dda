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
  /** Asks nobody: the code is the card's number alone. */
  IsOffline?: boolean;
  /** Its host sees to the display's light. */
  IsFromSplash?: boolean;
  /** Its host may hide it, and keep it for later. */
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
        <CodePicture text={code.QrCodeData.value} isKept />
        <CardNumber digits={code.CustomerCardNumber.value} />
      </CardFace>
      {!IsOffline && <PhonePayment payment={code.payment.value} askAgain={code.askAgain} isShown={isShown} />}
    </div>
  );
}
