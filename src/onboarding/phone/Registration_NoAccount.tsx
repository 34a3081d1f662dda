import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    title: 'Nie masz jeszcze konta',
    text: 'Z tym numerem nie jest połączone żadne konto. Załóż je, a karta będzie zawsze w Twoim telefonie.',
    endedTitle: 'Nie masz już konta',
    endedText:
      'Z tym numerem nie jest już połączone żadne konto, więc usunęliśmy starą kartę z tego telefonu. Możesz założyć nowe konto.',
  },
  'en-001': {
    title: 'You do not have an account yet',
    text: 'There is no account with this number. Create one and you’ll always have your card on your phone.',
    endedTitle: 'You no longer have an account',
    endedText:
      'There is no longer an account with this number, so we have removed the old card from this phone. You can create a new account.',
  },
});

/** Says that there is no account with this number, or no longer. */
export function Registration_NoAccount({ hasEnded }: { hasEnded: boolean }) {
  return (
    <>
      <StepHeading>{hasEnded ? t.endedTitle : t.title}</StepHeading>
      <p>{hasEnded ? t.endedText : t.text}</p>
    </>
  );
}
