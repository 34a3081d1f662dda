/*
 * Fills the card's place and offers one way on: a signed-in customer can download the card,
 * anybody else is led to the welcome section. The download runs the customer's synchronisation and
 * counts as done only if a card number is in `cardCopy` afterwards.
 */
import { BlankSlate } from '../components/messages/BlankSlate.tsx';
import { HomeSection } from '../model/HomeSection.ts';
import { cardCopy } from '../phoneData/customer/cardCopy.ts';
import { isSignedIn } from '../runtime/calls/session.ts';
import { texts } from '../runtime/values/texts.ts';
import { CommunicationException } from '../runtime/work/exceptions.ts';
import { toSection } from '../shell/toSection.ts';
import { OfflineDataSync_OnCustomerSync } from '../sync/sequences.ts';

const t = texts({
  'pl-PL': {
    noCard: 'Nie ma tu jeszcze karty',
    signInFirst: 'Pojawi się, gdy zalogujesz się w aplikacji.',
    signIn: 'Przejdź do logowania',
    soon: 'Karta zaraz tu będzie',
    fetching: 'Aby ją pobrać, telefon potrzebuje raz połączenia z internetem.',
    fetch: 'Pobierz kartę',
  },
  'en-001': {
    noCard: 'There is no card here yet',
    signInFirst: 'It will appear once you have logged in to the app.',
    signIn: 'Log in',
    soon: 'Your card will be here in a moment',
    fetching: 'Your phone has to be online once to download it.',
    fetch: 'Download the card',
  },
});

/**
 * Gives nothing back on success. `VirtCard2COPY` reads the same signal while rendering, so the
 * number's arrival is enough to replace this block with the card.
 */
async function fetchCard(): Promise<void> {
  await OfflineDataSync_OnCustomerSync();
  // Without a connection, the synchronisation ends at once.
  if (!cardCopy.CardNumber.peek()) throw new CommunicationException('the card has not come');
}

/** Shown in place of the card while the phone does not have its number. */
export function NoCard() {
  // The title, the text, the button's label and its action all follow from this one value, so
  // within a render they cannot contradict each other.
  const isCustomer = isSignedIn();
  const goOn = () => (isCustomer ? fetchCard() : toSection(HomeSection.Welcome));
  const action = (
    <button type="button" class="btn btn-primary" onClick={goOn}>
      {isCustomer ? t.fetch : t.signIn}
    </button>
  );
  return (
    <BlankSlate icon="card" heading="h1" title={isCustomer ? t.soon : t.noCard} actions={action}>
      <p>{isCustomer ? t.fetching : t.signInFirst}</p>
    </BlankSlate>
  );
}
