import { hasPhoneSettings, toPhoneSettings } from '../../platform/phoneSettings.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { say } from '../../runtime/work/feedback.ts';
import { ChangeLanguage, Localization, LogOut } from '../../screens/menu.ts';
import { Page } from '../../shell/Page.tsx';
import { wayBackTo } from '../../shell/wayBackTo.ts';
import { isLocationAllowed } from '../../stores/data/location/permissionMemory.ts';
import { MenuEntry } from '../MenuEntry.tsx';

const t = texts({
  'pl-PL': {
    title: 'Ustawienia',
    language: 'Język',
    languageNow: 'Polski',
    location: 'Lokalizacja',
    locationOn: 'Aplikacja wie, które sklepy są blisko',
    locationOff: 'Wyłączona',
    notifications: 'Powiadomienia',
    notificationsHint: 'W ustawieniach telefonu',
    logout: 'Wyloguj się',
    noSettings: 'Otwórz ustawienia telefonu, a w nich powiadomienia tej aplikacji.',
  },
  'en-001': {
    title: 'Settings',
    language: 'Language',
    languageNow: 'English',
    location: 'Location',
    locationOn: 'The app knows which stores are nearby',
    locationOff: 'Off',
    notifications: 'Notifications',
    notificationsHint: 'In your phone’s settings',
    logout: 'Logout',
    noSettings: 'Open your phone’s settings and look for this app’s notifications.',
  },
});

const openNotificationSettings = async () =>
  (await hasPhoneSettings()) ? toPhoneSettings('notification_id') : say(t.noSettings);

export function Settings() {
  const isLocationOn = useData(isLocationAllowed, { isOptional: true }).value;
  return (
    <Page title={t.title} page_title="Settings" back={() => wayBackTo('More')}>
      <ul class="list">
        <MenuEntry
          icon="globe"
          label={t.language}
          hint={t.languageNow}
          Message="Change Language"
          open={() => to(ChangeLanguage)}
        />
        <MenuEntry
          icon="location"
          label={t.location}
          hint={isLocationOn ? t.locationOn : t.locationOff}
          Message="Localization"
          open={() => to(Localization)}
        />
        <MenuEntry
          icon="bell"
          label={t.notifications}
          hint={t.notificationsHint}
          Message="Notifications"
          open={openNotificationSettings}
        />
        <MenuEntry icon="logout" label={t.logout} Message="Logout" open={() => to(LogOut)} />
      </ul>
    </Page>
  );
}
