import { texts } from '../runtime/values/texts.ts';
import { showNews } from '../runtime/work/feedback.ts';

const t = texts({
  'pl-PL': { loggedOut: 'Wylogowaliśmy Cię z tego telefonu. Zaloguj się ponownie.' },
  'en-001': { loggedOut: 'You have been logged out on this phone. Please log in again.' },
});

let logOut: () => Promise<void> = () => Promise.reject(new Error('nobody logs out yet'));

/** The shell hands in how to log out when the app starts: it knows more than the synchronisation. */
export function handleLogOut(own: () => Promise<void>): void {
  logOut = own;
}

/** Logs the customer out because the back end asks for it. */
export async function logOutOnDemand(): Promise<void> {
  await logOut();
  showNews(t.loggedOut);
}
