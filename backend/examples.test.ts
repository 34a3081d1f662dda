/*
 * Runs the back end through the calls that the app makes, signed in as one of the example people,
 * and checks that the answers are plentiful, fit together and follow the clock and the account
 * rules. A phone is started before each test. Tests that depend on a certain hour set the clock
 * first and then start the phone again, so that it begins at that hour. Most calls need a sign-in
 * before them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DeleteVQMCustomerAndVuzireeCustomer } from '../src/menu/account/accountCalls.ts';
import { Language } from '../src/model/configuration/Language.ts';
import { CreateExistedUserInVuzire } from '../src/onboarding/accounts/flows/signUpCalls.ts';
import { VQM_Login } from '../src/onboarding/login/VQM_Login.ts';
import { MainFlow } from '../src/onboarding/MainFlow.ts';
import { CalculateNextStep } from '../src/onboarding/phone/phoneCalls.ts';
import { LocalCustomerRec } from '../src/phoneData/customer/LocalCustomer.ts';
import { addSeconds, noDateTime } from '../src/runtime/values/dateTime.ts';
import { NotSignedInException, UserException } from '../src/runtime/work/exceptions.ts';
import { DeleteVQMCustomer, LogoutUser } from '../src/shell/leaving/leavingCalls.ts';
import { ServerDataSync_Leaflet } from '../src/sync/leaflets/LeafletSynchronization.ts';
import { ServerDataSync_CustomerData } from '../src/sync/units/OfflineDataSync_CustomerData.ts';
import { ServerDataSync_1_CustomerSettings } from '../src/sync/units/OfflineDataSyncProc_1_CustomerSettings.ts';
import { ServerDataSync_2_J4y } from '../src/sync/units/OfflineDataSyncProc_2_J4y.ts';
import { ServerDataSync_3_QORM } from '../src/sync/units/OfflineDataSyncProc_3_QORM.ts';
import { ServerDataSync_6_Loyalty } from '../src/sync/units/OfflineDataSyncProc_6_Loyality.ts';
import { ServerDataSync_7_Carousel_new } from '../src/sync/units/OfflineDataSyncProc_7_Carousel.ts';
import { ServerDataSync_8_LoyalityWallet } from '../src/sync/units/OfflineDataSyncProc_8_LoyalityWallet.ts';
import { signIn } from '../test/signIn.ts';
import { phoneSession, startPhone } from '../test/startPhone.ts';
import { dateOf, today } from './calendar.ts';
import { checkDigit } from './customers/cardNumber.ts';
import { customers } from './customers/customers.ts';
import { people } from './people.ts';
import { pictureOf, picturesPath } from './pictures/pictureOf.ts';
import { drawPicture } from './pictures/pictures.ts';
import { acceptCode } from './signIn/logIn.ts';
import { stores } from './stores/stores.ts';

/**
 * With an empty callback list this marks no message as read, so it can be called just to look.
 */
const settings = () => ServerDataSync_1_CustomerSettings({ Notifications_CallbackList: [], DeviceId: '' });
const personalOffers = async () => (await ServerDataSync_2_J4y({ J4yCacheRefresh: noDateTime })).J4y;

/** Everything that a synchronisation brings, in one language. */
async function everything(LanguageId: Language) {
  // No call needs the result of another, so they run together. The sign-in has to be finished
  // before.
  const [J4y, qorm, carousel, leaflet, loyalty, wallets, customer] = await Promise.all([
    personalOffers(),
    ServerDataSync_3_QORM({ QormCacheRefresh: noDateTime }),
    ServerDataSync_7_Carousel_new({ CarouselCacheRefresh: noDateTime, LanguageId }),
    ServerDataSync_Leaflet({ LeafletCacheRefresh: noDateTime, LanguageId }),
    ServerDataSync_6_Loyalty({ LanguageId }),
    ServerDataSync_8_LoyalityWallet(),
    settings(),
  ]);
  // The leaflet's lists lie one level deeper than the others, so LeafletSync is what gets spread.
  return { J4y, ...qorm, ...carousel, ...leaflet.LeafletSync, ...loyalty, ...wallets, ...customer };
}

/**
 * An id that occurs twice is kept once, which makes the set smaller than the list.
 */
const idsOf = (rows: readonly { Id: number }[] = []) => new Set(rows.map(({ Id }) => Id));

beforeEach(() => startPhone());
// Otherwise a clock that one test has set would go on into the next.
afterEach(() => vi.useRealTimers());

test.each([Language.PL, Language.EN])(
  'there is enough to judge the app, and it fits together (%i)',
  async (language) => {
    // Some answers follow the customer's own locale and others the LanguageId of the call, so the
    // person is chosen to go with the language.
    await signIn(language === Language.PL ? 'Anna' : 'Emily');
    const all = await everything(language);
    expect(all.J4y.length).toBeGreaterThanOrEqual(40);
    expect(all.Qorm).toHaveLength(60);
    expect(all.CarouselHeader).toHaveLength(6);
    // The fourth leaflet is there without any pictures.
    expect(all.Leaflet?.map(({ Pictures }) => Pictures.length)).toEqual([24, 24, 24, 0]);
    expect(all.Spp?.length).toBeGreaterThan(380);
    expect(all.NotificationList).toHaveLength(50);

    // Products and actions are joined because their ids must not clash with each other either. A
    // list that is missing fails as well: its set has size 0, while rows?.length is undefined.
    for (const rows of [
      all.J4y,
      all.Qorm,
      all.Carousel,
      all.CarouselHeader,
      [...(all.Spp ?? []), ...(all.Action ?? [])],
    ])
      expect(idsOf(rows).size).toBe(rows?.length);

    // Comparing sets checks both directions: no header without entries, and no entry without a
    // header. The main page must also name the carousels in the order of the headers, once its
    // entries without a carousel are filtered out.
    const carousels = all.CarouselHeader?.map(({ CarouselId }) => CarouselId);
    expect(new Set(all.Carousel?.map(({ CarouselId }) => CarouselId))).toEqual(new Set(carousels));
    expect(all.MainPageOrder.map(({ CarouselId }) => CarouselId).filter(Boolean)).toEqual(carousels);
    // Each leaflet has products, even the one without pictures, and no product belongs to an
    // unknown leaflet. The categories below are held to the same rule.
    const leaflets = all.Leaflet?.map(({ Leafleat }) => Leafleat.VersionId);
    expect(new Set(all.Spp?.map(({ LeafletVersionId }) => LeafletVersionId))).toEqual(new Set(leaflets));
    const categories = new Set(all.SearchCategory?.map(({ SearchCategoryId }) => SearchCategoryId));
    expect(new Set(all.Spp?.map(({ SearchCategoryId }) => SearchCategoryId))).toEqual(categories);
    // The texts whose type starts with Wallet_ carry wallet ids as their values, and these must
    // match the wallets in number and order.
    const texts = all.LoyalityAction_Sync?.LoyaltyActionContentList;
    expect(
      texts?.filter(({ FieldType }) => FieldType.startsWith('Wallet_')).map(({ Value }) => Value),
    ).toEqual(all.WalletBalanceList?.map(({ WalletId }) => WalletId));
  },
);

test('every picture that an answer names can be drawn, but for the one that is missing', async () => {
  await signIn();
  // As one text, the answers can be searched for names however deep they lie.
  const answers = JSON.stringify([await everything(Language.PL), await everything(Language.EN)]);
  // A name ends at a quote, a backslash or a <, so it is also cut off rightly inside escaped text
  // or markup.
  const names = new Set(answers.match(/\/back-end\/pictures\/[^"\\<]+/g));
  // Without this the test would pass when the search finds nothing.
  expect(names.size).toBeGreaterThan(250);
  // A film is not drawn as SVG, so it is taken out before the check.
  names.delete(pictureOf.film('tableware'));
  const without = [...names].filter(
    (name) => !drawPicture(name.slice(picturesPath.length))?.startsWith('<svg'),
  );
  expect(without).toEqual([pictureOf.missing]);
});

test('on any day some offers end today, some tomorrow and some next week, and none is over', async () => {
  await signIn();
  // Only the date is faked. Real timers go on, so nothing that waits for one gets stuck.
  vi.useFakeTimers({ toFake: ['Date'] });
  for (let day = 0; day < 30; day += 1) {
    // Months count from 0, so 2 is March. Days past the 31st roll over: the last round, 20 + 29 =
    // 49, is 18 April. The span includes the night on which Polish clocks go forward.
    vi.setSystemTime(Date.UTC(2027, 2, 20 + day, 10));
    const ends = new Set((await personalOffers()).map(({ OffersEndDate }) => OffersEndDate));
    // The earliest end has to be today, which shows both that something ends today and that
    // nothing is over.
    const [first] = [...ends].sort();
    expect(first).toBe(dateOf(today()));
    expect(ends).toContain(dateOf(today() + 1));
    expect(ends).toContain(dateOf(today() + 6));
  }
});

test('a refresh an hour later shows a new offer and another balance', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-03-10T12:20:00') });
  // The phone from beforeEach was started under the real clock, so it is started again under this
  // one.
  await startPhone();
  await signIn();
  const before = { offers: idsOf(await personalOffers()), ...(await ServerDataSync_8_LoyalityWallet()) };
  vi.setSystemTime(new Date('2027-03-10T13:20:00'));
  const after = await ServerDataSync_8_LoyalityWallet();
  // Exactly one id is new after the hour; an offer that was there before is recognised by its id.
  expect((await personalOffers()).filter(({ Id }) => !before.offers.has(Id))).toHaveLength(1);
  expect(after.WalletBalanceList).not.toEqual(before.WalletBalanceList);
});

test('a balance stays overnight, and a household has only one', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-03-10T23:50:00') });
  await startPhone();
  // Signs in on each call, so the same helper can look at the balance of one person after another.
  const balances = async (firstName: string) => {
    await signIn(firstName);
    const { WalletBalanceList = [] } = await ServerDataSync_8_LoyalityWallet();
    return WalletBalanceList.map(({ Balance }) => Balance);
  };
  const [evening = 0] = await balances('Ewa');
  vi.setSystemTime(new Date('2027-03-11T08:00:00'));
  const morning = await balances('Ewa');
  // Midnight lies between the two calls. A balance that started afresh each day could fall below
  // the evening's.
  expect(morning[0]).toBeGreaterThan(evening);
  // The faked date stands still between the calls, so two members of one household must see
  // exactly the same figures.
  expect(await balances('Piotr')).toEqual(morning);
});

test('signs in only with a number whose code was accepted, and refuses calls without a sign-in', async () => {
  await expect(personalOffers()).rejects.toThrow(NotSignedInException);
  // Taken by their place, so the names hold only while the list of people starts with these two.
  const [anna, marek] = people;
  // The number belongs to a customer, but no code was accepted for it.
  await expect(VQM_Login({ PhoneNumber: anna?.phoneNumber ?? '', PinCode: '1' })).rejects.toThrow(
    UserException,
  );
  expect((await signIn('Marek')).Firstname).toBe('Marek');
  expect(await personalOffers()).toHaveLength(8);
  await LogoutUser();
  // The code was for one sign-in.
  await expect(VQM_Login({ PhoneNumber: marek?.phoneNumber ?? '', PinCode: '1' })).rejects.toThrow(
    UserException,
  );
});

test('an accepted code counts for ten minutes, or until a logout', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const PhoneNumber = people[0]?.phoneNumber ?? '';
  // Puts the accepted number straight into the session, so no SMS code is needed here.
  const accept = () => acceptCode(phoneSession(), PhoneNumber);
  const goOn = () => CalculateNextStep({ PhoneNumber });
  accept();
  vi.setSystemTime(Date.now() + 9 * 60_000);
  expect((await goOn()).NextStep).toBe(MainFlow.Login);
  // Nine minutes and one more make ten: the code is already over at exactly ten minutes. The check
  // at nine did not use it up.
  vi.setSystemTime(Date.now() + 60_000);
  await expect(goOn()).rejects.toThrow('Ten kod wygasł');
  // Accepted afresh, so that the refusal below comes from the logout and not from the code's age.
  accept();
  await LogoutUser();
  await expect(goOn()).rejects.toThrow(UserException);
});

test('a deleted account leaves a card for which there can be another account, a cancelled card leaves nothing', async () => {
  const PhoneNumber = people[0]?.phoneNumber ?? '';
  // Accepts the number again each time, because deleting the account ends the session.
  const nextStep = () => {
    acceptCode(phoneSession(), PhoneNumber);
    return CalculateNextStep({ PhoneNumber });
  };
  const { CardNumber } = await signIn('Anna');
  // Keeps the card, so the same number is next offered an account for it. The details in that
  // answer are what the new account is made from.
  await DeleteVQMCustomer();
  const { NextStep, CustomerExternalId, DefaultStore } = await nextStep();
  expect(NextStep).toBe(MainFlow.AssociateWithAccount);
  await CreateExistedUserInVuzire({
    PhoneNumber,
    CustomerExternalId,
    DeafultStoreId: DefaultStore,
    DeafultLocale: 'pl-PL',
    PinCode: '',
  });
  // The new account has taken over the old card instead of getting a number of its own.
  expect((await signIn('Anna')).CardNumber).toBe(CardNumber);
  // This call ends the card too, so the number is then treated like one that was never known.
  await DeleteVQMCustomerAndVuzireeCustomer();
  expect((await nextStep()).NextStep).toBe(MainFlow.NewAccount);
});

test('card numbers have thirteen digits, the last of which checks the others', async () => {
  // The digits at weight 1 add up to 17 and those at weight 3 to 22, so the sum is 17 + 66 = 83,
  // and 7 is missing to the next ten.
  expect(checkDigit('590123412345')).toBe(7);
  const { CardNumber } = await signIn();
  expect(CardNumber).toMatch(/^\d{13}$/);
  expect(checkDigit(CardNumber.slice(0, 12))).toBe(Number(CardNumber.at(-1)));
});

test('the later row of a customer counts, as a whole, but not with the card of another one', async () => {
  const { UpdatedOn, CardNumber } = await signIn('Tomek');
  // Tomek starts without a store, so the one found at the end can only come from a row sent here.
  expect((await settings()).IsStoreSelected).toBe(false);
  const store = stores.find(({ city }) => city === 'Sopot');
  const tell = (row: Partial<LocalCustomerRec>) =>
    ServerDataSync_CustomerData({ CustomerData: LocalCustomerRec({ CardNumber, ...row }) });
  await tell({ StoreId: store?.id, UpdatedOn: addSeconds(UpdatedOn, 2) });
  // Sent second but changed a second earlier than the row before, so it is dropped without an
  // error.
  await tell({ StoreId: 7, Locale: 'en-001', UpdatedOn: addSeconds(UpdatedOn, 1) });
  // These rows are the newest of all and are still refused, since the card is checked before the
  // time.
  for (const other of [customers.value[0]?.cardNumber, 'card:enciphered', ''])
    await expect(tell({ CardNumber: other, UpdatedOn: addSeconds(UpdatedOn, 3) })).rejects.toThrow(
      UserException,
    );
  const { LocalStore, CustomerData } = (await settings()).ResultCustomerData;
  expect(LocalStore).toMatchObject({ City: 'Sopot', Street: store?.street, OpenFrom: store?.opensAt });
  // The Polish locale shows that nothing of the dropped row was taken, not even a single field.
  expect(CustomerData).toMatchObject({ Locale: 'pl-PL', CardNumber });
});
