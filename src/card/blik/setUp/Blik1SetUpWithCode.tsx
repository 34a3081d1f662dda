import { to } from '../../../runtime/navigation/navigation.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { Blik3Code } from '../../../screens/blik.ts';
import { BlikPage } from '../BlikPage.tsx';

const t = texts({
  'pl-PL': {
    heading: 'Przygotuj kod BLIK',
    text: 'Otwórz aplikację swojego banku i wygeneruj kod BLIK. Wpiszesz go na następnym ekranie, zanim wygaśnie.',
    next: 'Mam kod',
  },
  'en-001': {
    heading: 'Get a BLIK code',
    text: 'Open your banking app and create a BLIK code. Enter it on the next screen before it expires.',
    next: 'I have a code',
  },
});

export const Blik1SetUpWithCode = () => (
  <BlikPage
    page_title="BlikSetUpWithCode"
    icon="external"
    heading={t.heading}
    actions={[{ label: t.next, act: () => to(Blik3Code) }]}
  >
    <p>{t.text}</p>
  </BlikPage>
);
