/*
 * Lists the ways to change or end the account, each leading to a screen of its own. Two entries
 * depend on the customer record read from the phone: the tobacco consent needs its flag as well,
 * and deleting the account needs the record to exist.
 */
import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { CancelKXCard, DeleteAccount, PhoneNumberAuthorization, TobaccoArea } from '../../screens/menu.ts';
import { Page } from '../../shell/Page.tsx';
import { MenuEntry } from '../MenuEntry.tsx';

const t = texts({
  'pl-PL': {
    title: 'Zarządzanie kontem',
    phoneAtTill: 'Numer telefonu przy kasie',
    tobacco: 'Zgoda na informacje marketingowe o wyrobach tytoniowych',
    cancelCard: 'Anuluj kartę',
    deleteAccount: 'Usuń konto w aplikacji',
  },
  'en-001': {
    title: 'Account management',
    phoneAtTill: 'Phone number at the till',
    tobacco: 'Consent to display marketing information about tobacco products',
    cancelCard: 'Cancel your card',
    deleteAccount: 'Delete your app account',
  },
});

/**
 * Entries without a Message open their screen without logging a tap. "Delete Account" here counts
 * the opening of that screen; the decision made there is logged as "Delete account", which differs
 * only in its small letter.
 */
export function AccountManagment() {
  // While there is no record, the page still shows the entries for the phone number and the card.
  const customer = useData(GetLocalCustomer).value;
  return (
    <Page title={t.title} page_title="AccountManagement">
      <ul class="list">
        <MenuEntry icon="phone" label={t.phoneAtTill} open={() => to(PhoneNumberAuthorization)} />
        {customer?.IsShowTabacco && <MenuEntry icon="info" label={t.tobacco} open={() => to(TobaccoArea)} />}
        <MenuEntry icon="card" label={t.cancelCard} Message="Cancel KXCard" open={() => to(CancelKXCard)} />
        {customer && (
          <MenuEntry
            icon="trash"
            label={t.deleteAccount}
            Message="Delete Account"
            open={() => to(DeleteAccount)}
          />
        )}
      </ul>
    </Page>
  );
}
