import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventsType } from '../../model/CustomerEventsType.ts';
import { Zivrana } from '../../model/Zivrana.ts';
import { texts } from '../../runtime/texts.ts';
import { Popup } from '../../theme/messages/Popup.tsx';
import { logOut } from '../logOut.ts';

const t = texts({
  'pl-PL': {
    title: 'Zaloguj się ponownie',
    text: 'Dla bezpieczeństwa prosimy o potwierdzenie numeru telefonu.',
  },
  'en-001': { title: 'Please sign in again', text: 'For your safety, we ask you to confirm your number.' },
});

function LogoutOnClick(): Promise<void> {
  Zivrana.ForceRelogin.value = false;
  SaveEvent({ CustomerEventTypeId: CustomerEventsType.userclicked, Message: 'Force to Relogin' });
  return logOut();
}

/** The customer cannot go on without signing in anew. */
export function ReloginRequest() {
  if (!Zivrana.ForceRelogin.value) return null;
  const action = (
    <button type="button" class="btn btn-primary" onClick={LogoutOnClick}>
      {t.title}
    </button>
  );
  return (
    <Popup title={t.title} actions={action}>
      <p>{t.text}</p>
    </Popup>
  );
}
