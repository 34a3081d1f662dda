import { AddAnalyticsLog } from '../../../common/analytics/AddAnalyticsLog.ts';
import { Zivrana } from '../../../phoneData/Zivrana.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { BlikPage } from '../BlikPage.tsx';
import { GoToStartingPoint } from '../GoToStartingPoint.ts';

const t = texts({
  'pl-PL': {
    heading: 'Płatności są teraz niedostępne',
    off: 'Płatności BLIK nie zostały włączone. Spróbuj ponownie później.',
    unknown: 'Nie wiemy jeszcze, czy bank potwierdził aktywację. Sprawdzimy to, gdy znów otworzysz kartę.',
    cancel: 'Rozumiem',
  },
  'en-001': {
    heading: 'Payments are not available right now',
    off: 'BLIK payments were not switched on. Please try again later.',
    unknown:
      'We do not know yet whether your bank has confirmed. We’ll check the next time you open your card.',
    cancel: 'Got it',
  },
});

function EventCancel() {
  AddAnalyticsLog('blik_cancel', { cancel_reason: 'blik_server_unavailable' });
  return GoToStartingPoint();
}

export const Blik51ServerUnavailable = () => (
  <BlikPage
    page_title="BlikServerUnavailable"
    back={EventCancel}
    icon="cloud"
    heading={t.heading}
    actions={[{ label: t.cancel, act: EventCancel }]}
  >
    <p>{Zivrana.IsStartBlikActivation.value ? t.unknown : t.off}</p>
  </BlikPage>
);
