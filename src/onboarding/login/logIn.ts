import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { MapLocationStoreRec } from '../../model/stores/MapLocationStoreRec.ts';
import { StoreOpeningHoursRec } from '../../model/stores/openingHoursRecords.ts';
import { AddActivity } from '../../phoneData/activity/AddActivity.ts';
import { LocalCustomer_Clear, LocalCustomer_Set } from '../../phoneData/customer/customerActions.ts';
import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { ownerOfData, userOfSession } from '../../runtime/calls/session.ts';
import { setLocale } from '../../runtime/values/texts.ts';
import { inTime } from '../../runtime/work/inTime.ts';
import { background, tolerate } from '../../runtime/work/run.ts';
import { ClearLocalData } from '../../shell/leaving/ClearLocalData.ts';
import { signingIn } from '../../shell/leaving/farewell.ts';
import { UnregisterDeviceNative } from '../../shell/push/unregister.ts';
import { Trace_Initilize } from '../../shell/traceServices.ts';
import { findStore } from '../../stores/data/findStore.ts';
import { chooseStore } from '../../stores/details/chooseStore.ts';
import { storeName } from '../../stores/storeName.ts';
import { TriggerOfflineDataSync } from '../../sync/queue/syncQueue.ts';
import { keepAttempt, signInAttempt } from '../phone/signInAttempt.ts';
import { VQM_Onboarding_MCW } from '../VQM_Onboarding_MCW.ts';
import { signInFacts } from './signInFacts.ts';
import { VQM_Login } from './VQM_Login.ts';

const step = (Message: string) =>
  ({
    Type: 'action',
    Message,
    Screen: 'Onboarding',
    Widget: 'Page',
    Action: 'RegistrationMainWigetLogin',
    CurrentActivityStep: 12,
  }) as const;

/** Signs the customer in on the back end, and makes the phone the customer's own. */
export async function logIn(PhoneNumber: string, PinCode: string, IsFromRegister: boolean): Promise<void> {
  AddActivity(step(`Start loggin by phone: ${PhoneNumber}`));
  const { NewCustomer } = await signingIn(async () => {
    const answer = await VQM_Login({ PinCode, PhoneNumber });
    Zivrana.ForceRelogin.value = false;
    return answer;
  });
  AddActivity(step(`End loggin by phone: ${PhoneNumber}`));
  await keepAttempt(clearFormerCustomer);
  ownerOfData.value = userOfSession.peek();
  VQM_Onboarding_MCW.OwnPhoneNumber.value = PhoneNumber;
  // A returning customer's row may hold changes that the back end has not received: the synchronisation compares both.
  if ((await GetLocalCustomer())?.CardNumber) TriggerOfflineDataSync(MainSyncUnit.CustomerData);
  else {
    await LocalCustomer_Set(NewCustomer);
    if (IsFromRegister) await keepStore(signInAttempt.NewcomersStoreId.peek());
  }
  const customer = await GetLocalCustomer();
  background('sign_up', async () => AddAnalyticsLog('sign_up', await signInFacts(customer)));
  setLocale(customer?.Locale ?? '');
  Zivrana.IsDemo.value = false;
  await startServices();
  AddActivity(step('Loggin ended '));
}

/** Another customer's store, offers and balances must not mix with this one's. */
async function clearFormerCustomer(): Promise<void> {
  if (ownerOfData.peek() === userOfSession.peek()) return;
  // Older versions have kept the store of an unfinished sign-up there.
  if (!ownerOfData.peek()) return LocalCustomer_Clear();
  await ClearLocalData(userOfSession.peek());
  // The former customer has not logged out: their messages would still come here if the new registration failed.
  await UnregisterDeviceNative();
}

/** Stores which store a new customer has just chosen: the back end's settings come later. */
async function keepStore(StoreId: number): Promise<void> {
  const store = await findStore(StoreId);
  if (!store) return;
  await chooseStore(MapLocationStoreRec({ ...store, Name: storeName(store) }), StoreOpeningHoursRec());
}

const patience = 2_000;

/** Starts analytics, push messages and crash reports. The login neither waits long for them nor fails with them. */
const startServices = () => inTime(patience, tolerate('Trace_Initilize', Trace_Initilize)).catch(() => {});
