import { useState } from 'preact/hooks';
import { isOnline } from '../../platform/network.ts';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    offline: 'Nie było połączenia z internetem.',
    unanswered: 'Nasze serwery nie odpowiedziały.',
  },
  'en-001': {
    offline: 'There was no internet connection.',
    unanswered: 'Our servers did not respond.',
  },
});

/** Why a call has just failed: no connection, or no answer. */
export const causeOfFailure = () => (isOnline.peek() ? t.unanswered : t.offline);

/** The cause as it was when the message appeared: the connection may be back while the shopper reads it. */
export function FailureCause() {
  const [cause] = useState(causeOfFailure);
  return <>{cause}</>;
}
