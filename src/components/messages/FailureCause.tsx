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

/** What a call that has just failed was missing. */
export const causeOfFailure = () => (isOnline.peek() ? t.unanswered : t.offline);

/** Goes with a message about a failure. The connection may be back while it is read. */
export function FailureCause() {
  const [cause] = useState(causeOfFailure);
  return <>{cause}</>;
}
