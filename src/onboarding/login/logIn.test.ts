import { beforeEach, expect, test, vi } from 'vitest';
import { journal } from '../../../backend/journal.ts';
import { sendCode } from '../../../backend/signIn/codes.ts';
import { acceptCode } from '../../../backend/signIn/logIn.ts';
import { holdCall, switchCall } from '../../../backend/switches.ts';
import { codeSentTo } from '../../../test/codeSentTo.ts';
import { phoneSession, startPhone } from '../../../test/startPhone.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { activityVariables } from '../../phoneData/activity/activityVariables.ts';
import { LocalLoyalityWallet } from '../../phoneData/content/LocalLoyalityWallet.ts';
import { AddMapStores, LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { changeCustomer } from '../../phoneData/customer/changeCustomer.ts';
import { SetDefaultLocale } from '../../phoneData/customer/customerActions.ts';
import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { signedInUser } from '../../runtime/calls/session.ts';
import { currentLocale } from '../../runtime/values/texts.ts';
import { LostAnswer } from '../../runtime/work/exceptions.ts';
import { endStraySession, signingIn } from '../../shell/leaving/farewell.ts';
import { GetLogoutEvent, LogoutUser } from '../../shell/leaving/leavingCalls.ts';
import { DoLogout } from '../../shell/leaving/logOut.ts';
import { toSection } from '../../shell/toSection.ts';
import { checkCode } from '../phone/checkCode.ts';
import { pIv } from '../phone/phoneCalls.ts';
import { signInAttempt } from '../phone/signInAttempt.ts';
import { logIn } from './logIn.ts';
import { OnComplete } from './OnComplete.ts';
import { VQM_Login } from './VQM_Login.ts';

const anna = '48500000001';
const emily = '48500000009';

const enter = (phoneNumber: string, IsFromRegister = false) => {
  acceptCode(phoneSession(), phoneNumber);
  return logIn(phoneNumber, '123456', IsFromRegister);
};

beforeEach(async () => {
  vi.stubGlobal('screen', { width: 390, height: 844 });
  globalThis.simulatedPhone = undefined;
  await startPhone();
});

test('makes the phone the customer’s, in the customer’s language', async () => {
  await enter(emily);
  expect(signedInUser.value).toBeGreaterThan(0);
  expect(await GetLocalCustomer()).toMatchObject({
    Firstname: 'Emily',
    CardNumber: expect.stringMatching(/^card:/),
  });
  expect([currentLocale.value, Zivrana.LanguageId.value]).toEqual(['en-001', 2]);
});

test('does not wait for a service that fails or never answers', async () => {
  const never = () => new Promise<never>(() => {});
  const fail = () => Promise.reject(new Error('no service'));
  const services = { setEnabled: fail, setUserId: fail, logEvent: fail, logError: fail };
  globalThis.simulatedPhone = {
    facilities: { AnalyticsCollector: services, CrashReporter: services, PushMessaging: { register: never } },
  };
  await enter(anna);
  expect(await GetLocalCustomer()).toMatchObject({ Firstname: 'Anna' });
});

test('keeps what the same customer has chosen, and nothing of another one', async () => {
  await enter(anna);
  await changeCustomer(() => ({ StoreId: 7 }));
  await SetDefaultLocale('en-001');
  await LocalLoyalityWallet.create({});
  await enter(anna);
  expect(await GetLocalCustomer()).toMatchObject({ StoreId: 7, Locale: 'en-001' });
  await enter(emily);
  expect(await GetLocalCustomer()).toMatchObject({ Firstname: 'Emily', StoreId: 0 });
  expect(await LocalLoyalityWallet.rows()).toEqual([]);
  expect(signedInUser.value).toBeGreaterThan(0);
});

test('is not undone by the slow logout of the former customer', async () => {
  await enter(anna);
  switchCall(LogoutUser, { delay: 50 });
  const leaving = DoLogout();
  await vi.waitFor(() => expect(journal(GetLogoutEvent)).toHaveLength(1));
  sendCode(emily);
  await checkCode(emily, codeSentTo(emily));
  await logIn(emily, '', false);
  await leaving;
  expect(phoneSession().userId).toBe(signedInUser.value);
});

test('is not undone when a session is ended that this phone did not begin', async () => {
  await enter(anna);
  Zivrana.ForceRelogin.value = true;
  await endStraySession();
  expect(phoneSession().userId).toBe(0);
  Zivrana.ForceRelogin.value = true;
  await Promise.all([enter(emily), endStraySession()]);
  expect(phoneSession().userId).toBe(signedInUser.value);
});

test.each([
  { call: pIv, signIn: () => checkCode(anna, codeSentTo(anna)) },
  { call: VQM_Login, signIn: () => logIn(anna, '', false) },
])('after a logout, a late answer of $call.path opens nothing', async ({ call, signIn }) => {
  await enter(anna);
  sendCode(anna);
  const answerLate = holdCall(call);
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const entering = expect(signIn()).rejects.toThrow('no answer in time');
  await vi.advanceTimersByTimeAsync(11_000);
  await entering;
  vi.useRealTimers();
  await DoLogout();
  // As if the back end had taken the call before the logout.
  acceptCode(phoneSession(), anna);
  answerLate();
  await vi.waitFor(() => expect(journal(LogoutUser)).toHaveLength(2));
  expect(phoneSession()).toEqual({ userId: 0 });
});

test('a late answer that puts a former customer’s session under the phone ends the one of now', async () => {
  const { promise, resolve } = Promise.withResolvers();
  await expect(signingIn(() => Promise.reject(new LostAnswer('late', promise)))).rejects.toThrow('late');
  await enter(emily);
  resolve({ body: { user: 1001 } });
  await vi.waitFor(() => expect(signedInUser.value).toBe(0));
});

test('a new customer keeps the store that was chosen on the way to the account', async () => {
  await enter(anna);
  await AddMapStores([LocalMapsStore2Rec({ StoreId: 50280, City: 'Sopot', IsActive: true })]);
  signInAttempt.NewcomersStoreId.value = 50280;
  await enter(emily, true);
  expect(await GetLocalCustomer()).toMatchObject({ Firstname: 'Emily', StoreId: 50280, StoreCity: 'Sopot' });
});

test('does not take over the store of an unfinished sign-up', async () => {
  await changeCustomer(() => ({ StoreId: 7 }));
  await enter(anna);
  expect(await GetLocalCustomer()).toMatchObject({ Firstname: 'Anna', StoreId: 0 });
});

test('sets the step of the activity log back for the next sign-in', async () => {
  await enter(anna);
  expect(await OnComplete(false, 0)).toEqual(toSection(HomeSection.Welcome));
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(activityVariables.CustomerActivityStep.value).toBe(0);
});
