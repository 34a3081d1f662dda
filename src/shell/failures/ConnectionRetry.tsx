import { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { isOnline } from '../../platform/network.ts';
import { navigate, previousScreen } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { ErrorScreen } from '../../screens/shell.ts';
import { BlankSlate } from '../../theme/messages/BlankSlate.tsx';
import { openSection } from '../openSections.ts';
import { CardWithoutConnection } from './CardWithoutConnection.tsx';

const t = texts({
  'pl-PL': {
    title: 'Brak połączenia',
    message: 'Sprawdź połączenie z internetem i spróbuj ponownie.',
    retry: 'Spróbuj ponownie',
  },
  'en-001': {
    title: 'No connection',
    message: 'Check your internet connection and try again.',
    retry: 'Try again',
  },
});

/** Tells about a lost connection. With one again, the shopper goes on as `goOn` has it. */
function ConnectionRetry({ goOn }: { goOn: () => unknown }) {
  const CheckConnection = () => {
    if (isOnline.value) return goOn();
    const ScreenErrorTypeId = ScreenErrorType.PutAppUnavailable;
    return navigate(ErrorScreen, {
      ScreenErrorTypeId,
      ErrorType: ScreenErrorTypeId,
      ExceptionMessage: 'False',
    });
  };
  const actions = (
    <>
      <button type="button" class="btn btn-primary" onClick={CheckConnection}>
        {t.retry}
      </button>
      <CardWithoutConnection />
    </>
  );
  return (
    <BlankSlate icon="wifiOff" heading="h1" title={t.title} actions={actions}>
      <p>{t.message}</p>
    </BlankSlate>
  );
}

/** Goes back to where the shopper came from. */
export const CommunicationErrorWithLogin = () => <ConnectionRetry goOn={previousScreen} />;

/** Begins again on the home section. */
export const NoInternetConnection = () => <ConnectionRetry goOn={() => openSection(HomeSection.Home)} />;
