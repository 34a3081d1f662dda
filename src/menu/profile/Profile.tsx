import { IsActive } from '../../common/toggles/IsActive.tsx';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Household } from '../../screens/household.ts';
import { AcceptedLegalAndTerms, AccountManagment, UserInfo } from '../../screens/menu.ts';
import { Page } from '../../shell/Page.tsx';
import { toMore } from '../../shell/toSection.ts';
import { MenuEntry } from '../MenuEntry.tsx';

const t = texts({
  'pl-PL': {
    title: 'Profil',
    userInfo: 'Moje dane',
    userInfoHint: 'Imię, e-mail, sklep i karta',
    household: 'Domownicy',
    householdHint: 'Zbierajcie razem na jednym koncie',
    legals: 'Dokumenty prawne',
    legalsHint: 'Regulamin i Twoje zgody',
    account: 'Zarządzanie kontem',
    accountHint: 'Anulowanie karty i usunięcie konta',
  },
  'en-001': {
    title: 'Profile',
    userInfo: 'My data',
    userInfoHint: 'First name, email, store and card',
    household: 'Household',
    householdHint: 'Collect together on one account',
    legals: 'Legal documents',
    legalsHint: 'Terms and your consents',
    account: 'Account management',
    accountHint: 'Cancel your card or delete your account',
  },
});

export function Profile() {
  return (
    <Page title={t.title} page_title="Profile" back={toMore}>
      <ul class="list">
        <MenuEntry
          icon="user"
          label={t.userInfo}
          hint={t.userInfoHint}
          Message="User Info"
          open={() => to(UserInfo)}
        />
        <IsActive
          FeatureToggleKey={FeatureToggle.Household}
          Active={
            <MenuEntry
              icon="household"
              label={t.household}
              hint={t.householdHint}
              Message="Household"
              open={() => to(Household)}
            />
          }
        />
        <MenuEntry
          icon="document"
          label={t.legals}
          hint={t.legalsHint}
          Message="Legals And Terms"
          open={() => to(AcceptedLegalAndTerms, { IsShownOnly: true })}
        />
        <MenuEntry
          icon="lock"
          label={t.account}
          hint={t.accountHint}
          Message="Account Managment"
          open={() => to(AccountManagment)}
        />
      </ul>
    </Page>
  );
}
