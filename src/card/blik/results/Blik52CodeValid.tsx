import { AddAnalyticsLog } from '../../../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../../../common/analytics/logTap.ts';
import { cardCopy } from '../../../phoneData/customer/cardCopy.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { GoToStartingPoint } from '../GoToStartingPoint.ts';
import { SetUpDone } from '../SetUpDone.tsx';

const t = texts({
  'pl-PL': {
    heading: 'Płatności BLIK są aktywne',
    text: 'Od teraz wystarczy, że przy kasie pokażesz kartę.',
  },
  'en-001': {
    heading: 'BLIK payments are active',
    text: 'From now on, just show your card at the till.',
  },
});

const reportAccepted = () =>
  AddAnalyticsLog('blik_accept', {
    blik_full_setup: cardCopy.IsBlikFullSetUp.peek() ? 'true' : 'false',
    blik_payment_on: cardCopy.IsBlikPaymentOn.peek() ? 'true' : 'false',
  });

function BackOnClick() {
  logPageView('KX Card');
  return GoToStartingPoint('Fade');
}

/** The bank has agreed. Back end and phone have already stored it. */
export const Blik52CodeValid = () => (
  <SetUpDone
    page_title="BlikCodeValid"
    heading={t.heading}
    text={t.text}
    confirmed={reportAccepted}
    back={BackOnClick}
  />
);
