import { useEffect, useRef } from 'preact/hooks';
import { VirtCard2COPY } from '../../card/VirtCard2COPY.tsx';
import { BlankSlate, type BlankSlateProps } from '../../components/messages/BlankSlate.tsx';
import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { isSignedIn } from '../../runtime/calls/session.ts';
import './besideTheCard.css';

/** Says why the app cannot open. The customer's card stays: it needs neither the database nor a connection. */
export function BesideTheCard(message: BlankSlateProps) {
  const hasCard = isSignedIn() && cardCopy.CardNumber.value !== '';
  const page = useRef<HTMLElement>(null);
  // So that it is read out.
  useEffect(() => page.current?.querySelector<HTMLElement>('.blank-slate > [tabindex]')?.focus(), []);
  return (
    <main class="beside-the-card" ref={page}>
      {hasCard && <VirtCard2COPY IsOffline />}
      <BlankSlate {...message} heading={hasCard ? 'h2' : 'h1'} />
    </main>
  );
}
