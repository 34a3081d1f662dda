import { AddAnalyticsLog } from '../../../common/analytics/AddAnalyticsLog.ts';
import { Zivrana } from '../../../phoneData/Zivrana.ts';
import { leadsBackTo } from '../../../runtime/navigation/navigation.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { Blik4VerifyCode } from '../../../screens/blik.ts';
import { BlikPage } from '../BlikPage.tsx';
import { GoToStartingPoint } from '../GoToStartingPoint.ts';
import { BlikMenu } from '../menu/BlikMenu.tsx';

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

export function Blik51ServerUnavailable() {
  // Anybody can write a link to this page, which activates nothing.
  if (!leadsBackTo(Blik4VerifyCode)) return <BlikMenu />;
  return (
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
}
