import { VirtCard2COPY } from '../../card/VirtCard2COPY.tsx';
import { BlankSlate, type BlankSlateProps } from '../../components/messages/BlankSlate.tsx';
import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { isSignedIn } from '../../runtime/calls/session.ts';
import './besideTheCard.css';

/** Says why the app cannot open. The customer's card stays: it needs neither the database nor a connection. */
export function BesideTheCard(message: BlankSlateProps) {
  const hasCard = isSignedIn() && cardCopy.CardNumber.value !== '';
  return (
    <main class="beside-the-card">
      {hasCard && <VirtCard2COPY IsOffline />}
      <BlankSlate {...message} heading={hasCard ? 'h2' : 'h1'} />
    </main>
  );
}
