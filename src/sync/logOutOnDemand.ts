import { texts } from '../runtime/values/texts.ts';
import { showNews } from '../runtime/work/feedback.ts';

const t = texts({
  'pl-PL': { loggedOut: 'Wylogowaliśmy Cię z tego telefonu. Zaloguj się ponownie.' },
  'en-001': { loggedOut: 'You have been logged out on this phone. Please log in again.' },
});

let logOut: () => Promise<void> = () => Promise.reject(new Error('nobody logs out yet'));

/** Leaving the phone is more than the synchronisation knows of, so it is handed in when the app starts. */
export function handleLogOut(own: () => Promise<void>): void {
  logOut = own;
}

/** The back end wants the customer to leave this phone. */
export async function logOutOnDemand(): Promise<void> {
  await logOut();
  showNews(t.loggedOut);
}
