/*
 * Draws the sign-in and supplies the calls around it. On mounting it starts the first calls in the
 * background, while `RegistrationMainWidgetNew` leads through the steps and calls back for the
 * login, for errors and for leaving. The login runs `logIn` and then `OnComplete`. Meanwhile the
 * sync events set a signal that the error handler reads, so that it knows how far the login had
 * got.
 */
import { useSignal } from '@preact/signals';
import { useEffect, useState } from 'preact/hooks';
import { LayoutBlank } from '../components/layouts/LayoutBlank.tsx';
import { MainSyncUnit } from '../model/configuration/MainSyncUnit.ts';
import { HomeSection } from '../model/HomeSection.ts';
import { AddActivity } from '../phoneData/activity/AddActivity.ts';
import { GetCollectActivity } from '../phoneData/activity/collectActivity.ts';
import { Zivrana } from '../phoneData/Zivrana.ts';
import { isSignedIn } from '../runtime/calls/session.ts';
import { useData } from '../runtime/calls/useData.ts';
import { to } from '../runtime/navigation/navigation.ts';
import { currentLocale, texts } from '../runtime/values/texts.ts';
import { background } from '../runtime/work/run.ts';
import { VirtualizationCardOffline } from '../screens/card.ts';
import { toSection } from '../shell/toSection.ts';
import { GetCurrentLocation } from '../stores/data/location/GetCurrentLocation.ts';
import { SetDomainAddress } from '../stores/data/location/storeSettings.ts';
import { OfflineDataSyncEvents } from '../sync/OfflineDataSyncEvents.tsx';
import { logIn } from './login/logIn.ts';
import { OnComplete } from './login/OnComplete.ts';
import {
  RegistrationMainWidgetError,
  RegistrationMainWidgetSMSSedningError,
  reportLoginFailure,
} from './login/signInErrors.ts';
import { DataActionGetInitialData, ScreenDataSetGetTutorials } from './onBoardingCalls.ts';
import { SetChallangeToken } from './phone/QIn.ts';
import { hasCode, signInAttempt } from './phone/signInAttempt.ts';
import { RegistrationMainWidgetNew } from './RegistrationMainWidgetNew.tsx';
import './onBoarding.css';

const t = texts({ 'pl-PL': { signIn: 'Logowanie' }, 'en-001': { signIn: 'Sign-in' } });

async function fetchChallenge(): Promise<void> {
  // A token from an earlier visit may have expired.
  SetChallangeToken('');
  // If this call fails, the token stays empty and the domain address stays as it was.
  const { Domain, ChallengeToken } = await DataActionGetInitialData();
  SetDomainAddress(Domain);
  SetChallangeToken(ChallengeToken);
}

const logStart = (SyncUnit: string) =>
  AddActivity({
    Type: 'offlineSynchronization',
    Message: `Start synchronization: ${SyncUnit}`,
    Screen: 'Onboarding',
    Widget: 'Page',
    Action: 'OfflineDataSyncEventsOnSyncStart',
  });

/** The sign-in. A signed-in customer gets here only by the browser's forward button, and is led home. */
export function OnBoarding() {
  // Decided once, on mounting. The login makes `isSignedIn()` true while this is still on screen,
  // and a fresh check on a later render could take `SignIn` away before `OnComplete` has run. A
  // forced new login, or an attempt that already has a code, keeps the sign-in open.
  const [isOver] = useState(
    () => isSignedIn() && !Zivrana.ForceRelogin.peek() && !hasCode(signInAttempt.PhoneNumber.peek()),
  );
  useEffect(() => {
    if (isOver) background('leave the sign-in', () => toSection(HomeSection.Home, 'None'));
  }, [isOver]);
  return isOver ? null : <SignIn />;
}

/** The shopper can type while the first calls are on their way. */
function SignIn() {
  const isSynchronising = useSignal(false);
  const tutorials = useData(() => ScreenDataSetGetTutorials(), { isOptional: true });
  useEffect(() => {
    GetCollectActivity();
    background('DataActionGetInitialData', fetchChallenge);
    background('GetCurrentLocation', GetCurrentLocation);
  }, []);

  // `OnComplete` follows a successful login, and also a failed one if `reportLoginFailure` returns
  // instead of throwing. The tutorial's id is 0 if the list is empty or has not arrived by then.
  const signIn = async (Phone: string, PinCode: string, IsFromRegister: boolean) => {
    await logIn(Phone, PinCode, IsFromRegister).catch(reportLoginFailure);
    return OnComplete(IsFromRegister, tutorials.peek()?.List[0]?.Tutorial.Id ?? 0);
  };
  const OnSyncStart = (SyncUnit: string) => {
    logStart(SyncUnit);
    // Other sync units are only logged. The signal is not set back here, so an error after this
    // point still counts as one during the sync.
    if (SyncUnit === MainSyncUnit.CustomerSettings) isSynchronising.value = true;
  };
  return (
    <LayoutBlank ExtendedClass="onboarding" name={t.signIn}>
      <OfflineDataSyncEvents OnSyncStart={OnSyncStart} />
      <RegistrationMainWidgetNew
        Locale={currentLocale.value}
        Login={signIn}
        Error={(...error) => RegistrationMainWidgetError(...error, isSynchronising.peek())}
        SMSSedningError={(_, ...refusal) => RegistrationMainWidgetSMSSedningError(...refusal)}
        OnBackEvent={() => toSection(HomeSection.Welcome, 'SlideFromLeft')}
        KXCardEvent={() => to(VirtualizationCardOffline)}
      />
    </LayoutBlank>
  );
}
