import { texts } from '../../../runtime/values/texts.ts';
import { FailedPage } from './FailedPage.tsx';

const t = texts({
  'pl-PL': { heading: 'Aktywacja anulowana', text: 'Płatności BLIK pozostają wyłączone.' },
  'en-001': { heading: 'Activation cancelled', text: 'BLIK payments are still off.' },
});

/** The shopper has cancelled the activation. */
export const Blik51CodeCancel = () => (
  <FailedPage page_title="BlikCodeCancel" icon="close" heading={t.heading}>
    {t.text}
  </FailedPage>
);
