import { VirtCard2COPY } from '../../card/VirtCard2COPY.tsx';
import { isSignedIn } from '../../runtime/calls/session.ts';
import { texts } from '../../runtime/values/texts.ts';
import { cardCopy } from '../../store/customer/cardCopy.ts';
import { BlankSlate } from '../../theme/messages/BlankSlate.tsx';
import './openElsewhere.css';

const t = texts({
  'pl-PL': {
    title: 'Aplikacja jest otwarta w innym oknie',
    text: 'Zamknij je, aby kontynuować tutaj.',
  },
  'en-001': {
    title: 'The app is open in another window',
    text: 'Close it to continue here.',
  },
});

/** Stands in this window while another one works with the phone's database. The card needs none. */
export function OpenElsewhere() {
  const hasCard = isSignedIn() && cardCopy.CardNumber.value !== '';
  return (
    <main class="open-elsewhere">
      {hasCard && <VirtCard2COPY IsOffline />}
      <BlankSlate icon="copy" title={t.title} heading={hasCard ? 'h2' : 'h1'}>
        <p>{t.text}</p>
      </BlankSlate>
    </main>
  );
}
