/*
 * Asks the customer to log in again, and signs them out when they agree. The tap is recorded as an
 * event first, then the shared log-out takes over.
 */
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { texts } from '../../runtime/values/texts.ts';
import { logOut } from '../../shell/leaving/logOut.ts';
import { HomeQuestion } from './HomeQuestion.tsx';

const t = texts({
  'pl-PL': {
    title: 'Zaloguj się ponownie',
    text: 'Karta działa jak dotąd. Nowe okazje pokażemy, gdy potwierdzisz numer telefonu.',
  },
  'en-001': {
    title: 'Please log in again',
    text: 'Your card works as before. New offers come when you have confirmed your number.',
  },
});

/**
 * The event is recorded before signing out begins. Its result is not waited for: the promise
 * returned is that of logOut alone.
 */
function LogoutOnClick(): Promise<void> {
  SaveEvent({ CustomerEventTypeId: CustomerEventsType.userclicked, Message: 'Force to Relogin' });
  return logOut();
}

/** The back end no longer knows the customer. What the phone has stored stays in reach until they sign in anew. */
export function ReloginRequest() {
  // The button repeats the title, so both change together in each language.
  const action = (
    <button type="button" class="btn btn-primary" onClick={LogoutOnClick}>
      {t.title}
    </button>
  );
  return (
    <HomeQuestion title={t.title} actions={action}>
      <p>{t.text}</p>
    </HomeQuestion>
  );
}
