/*
 * Asks for confirmation and then ends both the card and the app account. The tap on the button in
 * Decision runs the cancelling, which passes the server call and the closing words to the deletion
 * shared with the app.
 */
import { EndOfHousehold } from '../../household/EndOfHousehold.tsx';
import { texts } from '../../runtime/values/texts.ts';
import { deleteCustomer } from '../../shell/leaving/DeleteAccount.ts';
import { Page } from '../../shell/Page.tsx';
import { Decision } from '../Decision.tsx';
import { DeleteVQMCustomerAndVuzireeCustomer } from './accountCalls.ts';

/**
 * The title also serves as the text of the button, so a change to it shows in both places.
 */
const t = texts({
  'pl-PL': {
    title: 'Anuluj kartę',
    question: 'Anulować kartę?',
    text: 'Karta przestanie działać przy kasie, a to, co masz w portmonetce, przepadnie. Usuniemy też Twoje konto w aplikacji.',
    done: 'Twoja karta została anulowana, a konto w aplikacji usunięte.',
  },
  'en-001': {
    title: 'Cancel card',
    question: 'Cancel your card?',
    text: 'It will stop working at the till, and you will lose whatever is in your wallet. Your app account will be deleted too.',
    done: 'Your card has been cancelled and your app account deleted.',
  },
});

/** Ends the membership: the card at the till as well as the account in the app. */
export function CancelKXCard() {
  // The call is handed over without being started, so nothing is sent before the button is tapped.
  const cancel = () => deleteCustomer(DeleteVQMCustomerAndVuzireeCustomer, t.done);
  return (
    <Page title={t.title} page_title="CancelKXCard">
      <Decision icon="card" question={t.question} answer={t.title} decide={cancel}>
        <p>{t.text}</p>
        <EndOfHousehold />
      </Decision>
    </Page>
  );
}
