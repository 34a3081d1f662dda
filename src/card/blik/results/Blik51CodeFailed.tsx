import { texts } from '../../../runtime/values/texts.ts';
import { FailedPage } from './FailedPage.tsx';

const t = texts({
  'pl-PL': {
    failed: 'Nie udało się włączyć płatności',
    failedText: 'Bank nie potwierdził aktywacji. Płatności BLIK pozostają wyłączone.',
    notOffered: 'Twój bank jeszcze tego nie umożliwia',
    notOfferedText:
      'W aplikacji Twojego banku nie ma płatności BLIK bez kodu. Możesz użyć kodu z innego banku.',
  },
  'en-001': {
    failed: 'Payments could not be switched on',
    failedText: 'Your bank has not confirmed the activation. BLIK payments are still off.',
    notOffered: 'Your bank does not offer this yet',
    notOfferedText:
      'Your banking app does not support BLIK payments without a code. You can use a code from another bank.',
  },
});

interface Inputs {
  failedText_In: string;
}

export const Blik51CodeFailed = ({ failedText_In }: Inputs) => (
  <FailedPage page_title="BlikCodeFailed" heading={t.failed} failledText={failedText_In}>
    {t.failedText}
  </FailedPage>
);

export const Blik51CodeFailedAppIsNoInBank = ({ failedText_In }: Inputs) => (
  <FailedPage page_title="BlikCodeFailedAppIsNoInBank" heading={t.notOffered} failledText={failedText_In}>
    {t.notOfferedText}
  </FailedPage>
);
