import { texts } from '../../runtime/values/texts.ts';
import { StepHeading } from '../StepHeading.tsx';

const t = texts({
  'pl-PL': {
    title: 'Nie masz jeszcze konta',
    text: 'Z tym numerem nie jest połączone żadne konto. Załóż je, a karta będzie zawsze w Twoim telefonie.',
  },
  'en-001': {
    title: 'You do not have an account yet',
    text: 'There is no account with this number. Create one and you’ll always have your card on your phone.',
  },
});

/** Tells that nobody has an account with the number. */
export function Registration_NoAccount() {
  return (
    <>
      <StepHeading>{t.title}</StepHeading>
      <p>{t.text}</p>
    </>
  );
}
