import { LayoutBlank } from '../../components/layouts/LayoutBlank.tsx';
import { isSignedIn } from '../../runtime/calls/session.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { WelcomeCustomer } from './WelcomeCustomer.tsx';
import { WelcomeNewcomer } from './WelcomeNewcomer.tsx';
import './welcome.css';

interface Inputs {
  /** The customer wants to go on to the home section. The start button is busy until the answer is there. */
  WecolmeStartClick?(): Onward;
  /** The customer wants the card itself. Without it the page shows no card. */
  showCard?(): Onward;
}

/** What a shopper sees first: a signed-in customer the card and the way on, anybody else the sign-in. */
export function WelcomeWidget({ WecolmeStartClick, showCard }: Inputs) {
  return (
    <LayoutBlank ExtendedClass="layout-background-yellow welcome">
      {isSignedIn() ? (
        <WelcomeCustomer start={() => WecolmeStartClick?.()} showCard={showCard} />
      ) : (
        <WelcomeNewcomer />
      )}
    </LayoutBlank>
  );
}
