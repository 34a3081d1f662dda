import { LayoutBlank } from '../../components/layouts/LayoutBlank.tsx';
import { isSignedIn } from '../../runtime/calls/session.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { WelcomeCustomer } from './WelcomeCustomer.tsx';
import { WelcomeNewcomer } from './WelcomeNewcomer.tsx';
import './welcome.css';

interface Inputs {
  /** Leads to the home section. The start button is busy until this ends. */
  WecolmeStartClick?(): Onward;
  /** Leads to the card. Without this handler, the page shows none. */
  showCard?(): Onward;
}

/** The app's first section: for a signed-in customer the card and the way to the offers, for others the sign-in. */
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
