import { texts } from '../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    amIIn: 'Czy biorę udział w losowaniu przez aplikację?',
    no: 'Nie. Aplikacja tylko informuje o loterii: nie wysyła zgłoszeń i nie zapisuje losów.',
    whyRows: 'Dlaczego widzę losy i wyniki?',
    examples: 'To przykłady, takie same dla wszystkich. Nie oznaczają wygranej.',
    where: 'Gdzie znajdę terminy i nagrody?',
    terms: 'W regulaminie loterii. Tylko on jest wiążący.',
  },
  'en-001': {
    amIIn: 'Does the app enter me into a draw?',
    no: 'No. The app only tells you about the lottery: it sends no entries and keeps no tickets.',
    whyRows: 'Why do I see tickets and results?',
    examples: 'They are examples, the same for everybody. They do not mean that you have won.',
    where: 'Where do I find the dates and the prizes?',
    terms: 'In the lottery’s official terms. Only they are binding.',
  },
});

/** The lottery's questions and rules. */
export const Regulations = () => (
  <>
    <div class="rich-text">
      <h3>{t.amIIn}</h3>
      <p>{t.no}</p>
      <h3>{t.whyRows}</h3>
      <p>{t.examples}</p>
      <h3>{t.where}</h3>
      <p>{t.terms}</p>
    </div>
  </>
);
