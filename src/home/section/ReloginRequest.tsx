import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { texts } from '../../runtime/values/texts.ts';
import { logOut } from '../../shell/leaving/logOut.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { Popup } from '../../theme/messages/Popup.tsx';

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
