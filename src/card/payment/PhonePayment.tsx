import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { isOnline } from '../../platform/network.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { Icon } from '../../theme/icons/Icon.tsx';
import type { Payment } from '../code/CardCode.ts';
import { openPaymentSetUp } from './openScreens.ts';
import { cardPayments } from './payments.ts';
import { StartedActivation } from './StartedActivation.tsx';

const t = texts({
  'pl-PL': {
    activate: 'Aktywuj płatności BLIK',
    missing: 'Płatności BLIK bez kodu\nsą niedostępne',
  },
  'en-001': {
    activate: 'Activate BLIK payments',
    missing: 'BLIK payments without a code\nare not available',
  },
});

interface PhonePaymentProps {
  payment: Payment;
  /** Tries once more to get a code that pays. */
  askAgain(): void;
  isShown: boolean;
}

/** Below the code: whether it also pays, and the way there. */
export function PhonePayment({ payment, askAgain, isShown }: PhonePaymentProps) {
  const isOn = cardPayments.isOn();
  const isMissing = isOn && (payment === 'missing' || !isOnline.value);

  const ActivateOnClick = () => {
    const tap = { CustomerEventTypeId: CustomerEventsType.userclicked, Message: 'Activate BLIK on click' };
    SaveEvent(tap, 'blik_on', { blik_status: 'true' });
    return isOn ? askAgain() : openPaymentSetUp();
  };
  if (Zivrana.IsStartBlikActivation.value) return <StartedActivation isShown={isShown} />;
  return (
    <div class="card-payment">
      {isMissing && (
        <p class="virt-blick-text">
          <Icon name="cloud" />
          {t.missing}
        </p>
      )}
      {isOnline.value && (isMissing || !isOn) && (
        <button type="button" class="btn" onClick={ActivateOnClick}>
          {t.activate}
        </button>
      )}
    </div>
  );
}
