import { AddAnalyticsLog } from '../../../common/analytics/AddAnalyticsLog.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { FailedPage } from './FailedPage.tsx';

const t = texts({
  'pl-PL': {
    heading: 'Kod BLIK wygasł',
    text: 'Wygeneruj nowy w aplikacji banku.',
  },
  'en-001': {
    heading: 'The BLIK code has expired',
    text: 'Create a new one in your banking app.',
  },
});

const reportCancelled = () => AddAnalyticsLog('blik_cancel', { cancel_reason: 'blik_code_expired' });

/** In use, whatever its name says: the code has run out. */
export const Blik51CodeExpire_FREEZ_FOR_NOW = () => (
  <FailedPage page_title="BlikCodeExpire" icon="clock" heading={t.heading} cancelled={reportCancelled}>
    {t.text}
  </FailedPage>
);
