/*
 * Shows that the connection is lost, in two variants that differ only in where a successful retry
 * leads. Both hand their way on as `goOn` to the shared `ConnectionRetry`, which takes it once the
 * phone is online and otherwise goes to the error screen.
 */
import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { isOnline } from '../../platform/network.ts';
import { back, to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { ErrorScreen } from '../../screens/shell.ts';
import { toSection } from '../toSection.ts';
import { CardWithoutConnection } from './CardWithoutConnection.tsx';

const t = texts({
  'pl-PL': {
    title: 'Brak połączenia',
    message: 'Sprawdź połączenie z internetem i spróbuj ponownie.',
  },
  'en-001': {
    title: 'No connection',
    message: 'Check your internet connection and try again.',
  },
});

/** Tells that the connection is lost. When there is one again, its button goes on with `goOn`. */
function ConnectionRetry({ goOn }: { goOn: () => Onward }) {
  const CheckConnection = () => {
    // Read at the tap and not while rendering, so a connection that has come back in the meantime
    // counts. No request is made to test it.
    if (isOnline.value) return goOn();
    const ScreenErrorTypeId = ScreenErrorType.PutAppUnavailable;
    // `ErrorScreen` prefers `ScreenErrorTypeId` both for its logged event and for its general
    // warning. The message contains neither of the `failureMarkers`, so that general warning is
    // the one shown.
    return to(ErrorScreen, {
      ScreenErrorTypeId,
      ErrorType: ScreenErrorTypeId,
      ExceptionMessage: 'False',
    });
  };
  const actions = (
    <>
      <AgainButton again={CheckConnection} />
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
export const CommunicationErrorWithLogin = () => <ConnectionRetry goOn={back} />;

/** Begins again on the home section. */
export const NoInternetConnection = () => <ConnectionRetry goOn={() => toSection(HomeSection.Home)} />;
