import { navigate } from '../../runtime/navigation.ts';
import { texts } from '../../runtime/texts.ts';
import { useData } from '../../runtime/useData.ts';
import { GetLocalCustomer } from '../../store/customer/LocalCustomer.ts';
import { MenuEntry } from '../MenuEntry.tsx';
import { MenuScreen } from '../MenuScreen.tsx';
import { CancelKXCard, DeleteAccount, PhoneNumberAuthorization, TobaccoArea } from '../screens.ts';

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
    cancelCard: 'Cancel the card',
    deleteAccount: 'Delete the account in the app',
  },
});

export function AccountManagment() {
  const customer = useData(GetLocalCustomer).value;
  return (
    <MenuScreen title={t.title} page_title="AccountManagement">
      <ul class="list">
        <MenuEntry icon="phone" label={t.phoneAtTill} open={() => navigate(PhoneNumberAuthorization)} />
        {customer?.IsShowTabacco && (
          <MenuEntry icon="info" label={t.tobacco} open={() => navigate(TobaccoArea)} />
        )}
        <MenuEntry
          icon="card"
          label={t.cancelCard}
          Message="Cancel KXCard"
          open={() => navigate(CancelKXCard)}
        />
        {customer && (
          <MenuEntry
            icon="trash"
            label={t.deleteAccount}
            Message="Delete Account"
            open={() => navigate(DeleteAccount)}
          />
        )}
      </ul>
    </MenuScreen>
  );
}
