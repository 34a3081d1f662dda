import { HeaderRow } from '../../components/layouts/HeaderRow.tsx';
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Busy } from '../Busy.tsx';

const t = texts({
  'pl-PL': {
    loggingIn: 'Logujemy Cię…',
    title: 'Jeszcze Cię nie zalogowaliśmy',
    text: 'Twój kod nadal działa. Nie potrzebujesz nowego SMS-a.',
    again: 'Zaloguj się',
  },
  'en-001': {
    loggingIn: 'Logging you in…',
    title: 'You are not logged in yet',
    text: 'Your code is still valid. You do not need another SMS.',
    again: 'Log in',
  },
});

interface LoggingInProps {
  isAtWork: boolean;
  logIn(): unknown;
  Back(): Onward;
}

/** Waits for the login, and offers another try when it has failed. */
export function LoggingIn({ isAtWork, logIn, Back }: LoggingInProps) {
  // No way back during the login: it would complete all the same, and change the page under the finger.
  useBackKey(() => (isAtWork ? undefined : Back()));
  if (isAtWork) return <Busy>{t.loggingIn}</Busy>;
  return (
    <>
      <HeaderRow EventHeaderLeft={Back} />
      <div class="stack">
        <StepHeading>{t.title}</StepHeading>
        <p>{t.text}</p>
        <button type="button" class="btn btn-primary" onClick={() => logIn()}>
          {t.again}
        </button>
      </div>
    </>
  );
}
