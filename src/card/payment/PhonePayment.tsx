import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { logInAgain } from '../../common/logInAgain.ts';
import { Icon } from '../../components/icons/Icon.tsx';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { isOnline } from '../../platform/network.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Blik0SetUpStart } from '../../screens/blik.ts';
import { switchOnAtTheCard } from '../blik/customerPayments.ts';
import type { Payment } from '../code/CardCode.ts';
import { StartedActivation } from './StartedActivation.tsx';
import { paymentStanding } from './standing.ts';

const t = texts({
  'pl-PL': {
    activate: 'Aktywuj płatności BLIK',
    logIn: 'Zaloguj się ponownie',
    missing: 'Płatności BLIK bez kodu\nsą niedostępne',
    pays: 'Ten kod obsługuje też BLIK',
    soon: 'Chwileczkę: ten kod\njeszcze nie obsługuje BLIK-a',
  },
  'en-001': {
    activate: 'Activate BLIK payments',
    logIn: 'Log in again',
    missing: 'BLIK payments without a code\nare not available',
    pays: 'This code also supports BLIK payments',
    soon: 'One moment: this code\ndoes not support BLIK yet',
  },
});

interface PhonePaymentProps {
  payment: Payment;
  /** Asks the back end again for a code that pays. */
  askAgain(): Promise<void>;
  isShown: boolean;
}

/** Tells below the code whether it also pays, with a button that switches payments on. */
export function PhonePayment({ payment, askAgain, isShown }: PhonePaymentProps) {
  const standing = paymentStanding();
  if (standing === 'under way') return <StartedActivation isShown={isShown} />;

  const isOn = standing === 'on';
  // A payment that came before the connection was lost still pays.
  const isUnpaid = payment === 'missing' || (payment !== 'ready' && !isOnline.value);
  // Without a session there is no other payment, and nothing to activate.
  const hasToLogIn = isOnline.value && Zivrana.ForceRelogin.value && payment !== 'ready';
  const isMissing = hasToLogIn || standing === 'refused' || (isOn && isUnpaid);
  const ActivateOnClick = () => {
    const tap = { CustomerEventTypeId: CustomerEventsType.userclicked, Message: 'Activate BLIK on click' };
    SaveEvent(tap, 'blik_on', { blik_status: 'true' });
    if (isOn) return askAgain();
    return standing === 'off' ? switchOnAtTheCard() : to(Blik0SetUpStart, { IsStartingPointMenu: false });
  };
  return (
    <div class="card-payment">
      {isMissing && <Notice icon="cloud" text={t.missing} />}
      {isOn && !isMissing && <CodeNotice isPaying={payment === 'ready'} />}
      {isOnline.value && (isMissing || !isOn) && (
        <button type="button" class="btn" onClick={hasToLogIn ? logInAgain : ActivateOnClick}>
          {hasToLogIn ? t.logIn : t.activate}
        </button>
      )}
    </div>
  );
}

/** Tells the shopper, because codes with and without a payment look alike. */
const CodeNotice = ({ isPaying }: { isPaying: boolean }) =>
  isPaying ? <Notice icon="check" text={t.pays} /> : <Notice icon="clock" text={t.soon} />;

const Notice = ({ icon, text }: { icon: 'check' | 'clock' | 'cloud'; text: string }) => (
  <p class="virt-blick-text" role="status">
    <Icon name={icon} />
    {text}
  </p>
);
