import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    notFound: (text: string) => `Nie ma sklepu „${text}”`,
    tryOther: 'Sprawdź pisownię albo wpisz samo miasto.',
  },
  'en-001': {
    notFound: (text) => `No stores found for “${text}”`,
    tryOther: 'Check the spelling, or enter just the town.',
  },
});

export const NoStoreFound = ({ text }: { text: string }) => (
  <BlankSlate icon="search" title={t.notFound(text)}>
    <p>{t.tryOther}</p>
  </BlankSlate>
);
