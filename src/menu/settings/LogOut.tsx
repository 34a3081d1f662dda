import { logTap } from '../../common/analytics/logTap.ts';
import { isOnline } from '../../platform/network.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { logOut } from '../../shell/leaving/logOut.ts';
import { Page } from '../../shell/Page.tsx';
import { isOwing } from '../../sync/queue/syncUnit.ts';
import { Decision } from '../Decision.tsx';
import { hasTypedData } from '../profile/useTypedData.ts';

const t = texts({
  'pl-PL': {
    title: 'Wyloguj się',
    question: 'Wylogować Cię z tego telefonu?',
    text: 'Karta i oferty znikną z niego, ale zostaną na Twoim koncie. Wrócisz do nich swoim numerem telefonu.',
    untold: 'Bez internetu przepadną Twoje ostatnie zmiany, na przykład wybór sklepu.',
    unsaved: 'Niezapisane zmiany w „Moje dane” wtedy przepadną.',
  },
  'en-001': {
    title: 'Logout',
    question: 'Log out on this phone?',
    text: 'Your card and offers will be removed from this phone but stay in your account. Log in with your phone number to get them back.',
    untold:
      'Without an internet connection, you will lose your latest changes, such as your choice of store.',
    unsaved: 'Your unsaved changes under “My data” will then be lost.',
  },
});

export function LogOut() {
  const owes = useData(isOwing, { isOptional: true });
  const decide = async () => {
    logTap('Logout');
    await logOut();
  };
  return (
    <Page title={t.title} page_title="LogOut">
      <Decision icon="logout" question={t.question} answer={t.title} decide={decide}>
        <p>{t.text}</p>
        {!isOnline.value && owes.value && <p>{t.untold}</p>}
        {hasTypedData() && <p>{t.unsaved}</p>}
      </Decision>
    </Page>
  );
}
