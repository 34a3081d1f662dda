import { VirtCard2COPY } from '../../card/VirtCard2COPY.tsx';
import { isSignedIn } from '../../runtime/calls/session.ts';
import { cardCopy } from '../../store/customer/cardCopy.ts';
import { BlankSlate, type BlankSlateProps } from '../../theme/messages/BlankSlate.tsx';
import './besideTheCard.css';

/** Tells what keeps the app from the shopper. The card stays: it needs neither the database nor a connection. */
export function BesideTheCard(message: BlankSlateProps) {
  const hasCard = isSignedIn() && cardCopy.CardNumber.value !== '';
  return (
    <main class="beside-the-card">
      {hasCard && <VirtCard2COPY IsOffline />}
      <BlankSlate {...message} heading={hasCard ? 'h2' : 'h1'} />
    </main>
  );
}
