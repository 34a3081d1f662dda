/*
 * Drives the flows of a newcomer and of a card holder through sign-up against the test back end,
 * without any page. The helpers bring a flow past its consents; each test then answers further
 * steps, makes calls fail through switchCall where it needs to, and compares the flow's step with
 * the customer records and the journal of calls. Several tests turn on retries: the flow object
 * stays the same after a failure, so the store, the created account and the answered invitation
 * must survive in it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { addCustomer, customerWithNumber, storeIn } from '../../../../backend/customers/customers.ts';
import { journal } from '../../../../backend/journal.ts';
import { acceptCode } from '../../../../backend/signIn/logIn.ts';
import { switchCall } from '../../../../backend/switches.ts';
import { deliver } from '../../../../test/deliver.ts';
import { phoneSession, startPhone } from '../../../../test/startPhone.ts';
import { NewCustomerRec } from '../../../model/customer/customerRecords.ts';
import { MapLocationStoreRec } from '../../../model/stores/MapLocationStoreRec.ts';
import { LocalCustomerActivity } from '../../../phoneData/activity/LocalCustomerActivity.ts';
import { CommunicationException } from '../../../runtime/work/exceptions.ts';
import { feedbackMessage } from '../../../runtime/work/feedback.ts';
import { MainFlow } from '../../MainFlow.ts';
import { newcomer as toNewcomer } from '../../phone/checkCode.ts';
import { noteSentCode } from '../../phone/signInAttempt.ts';
import { VQM_Onboarding_MCW } from '../../VQM_Onboarding_MCW.ts';
import { CardHolderFlow } from './CardHolderFlow.ts';
import { NewAccountFlow } from './NewAccountFlow.ts';
import {
  AcceptTerms,
  AnswerInvitation,
  AnswerInvitationOfCardHolder,
  CreateExistedUserInVuzire,
  CreateNewUserAndAcceptTerms,
} from './signUpCalls.ts';
import { beginAccount, forgetAccount, signInStep } from './unfinishedAccount.ts';

const newcomer = '48500000101';
const cardHolder = '48500000102';
const mandatory = [11, 12];
const [inSopot, inTarnow] = [storeIn('Sopot'), storeIn('Tarnów')];

const events = {
  Finish: vi.fn(),
  Back: vi.fn(),
  KXCardEvent: vi.fn(),
};
/**
 * HouseholdMemberId 0 stands for no invitation, so a flow with these inputs goes from the store
 * straight to creating the account.
 */
const given = { ...events, Locale: 'en-001', PinCode: '123456', HouseholdMemberId: 0 };

beforeEach(async () => {
  // The event mocks are shared by all tests; without clearing, toHaveBeenCalledWith could be met
  // by a call from an earlier test.
  vi.clearAllMocks();
  await startPhone();
});

type Flow = InstanceType<typeof NewAccountFlow>;

function newAccount(HouseholdMemberId = 0): Flow {
  acceptCode(phoneSession(), newcomer);
  const flow = new NewAccountFlow({ current: { ...given, PhoneNumber: newcomer, HouseholdMemberId } });
  flow.LegalCanContinue(mandatory, true);
  flow.NextOnClick();
  return flow;
}

/**
 * The chooser's answer also starts the creation: SelectStoreSelectedStore returns the promise of
 * storeIsChosen, so a failed call rejects here. With an invitation it ends at the HouseHold step
 * instead, before any account exists.
 */
async function answerUpToTheStore(flow: Flow): Promise<void> {
  await flow.NewAccount_PesonalDataDataChanged(NewCustomerRec({ FirstName: 'Basia' }), true);
  flow.StoreInfoOnboardingWithButtonsChange(0);
  await flow.SelectStoreSelectedStore(MapLocationStoreRec({ StoreId: inSopot }));
}

test('a newcomer becomes a customer with the name, the store, the language and the consents', async () => {
  // Set by hand, so that the empty value at the end proves that it was cleared on the way.
  VQM_Onboarding_MCW.NewUser_FirstName.value = 'Basia';
  const flow = newAccount();
  await answerUpToTheStore(flow);
  const customer = customerWithNumber(newcomer);
  expect(customer).toMatchObject({ firstName: 'Basia', storeId: inSopot, locale: 'en-001' });
  expect(customer?.hasNewLegalDocuments).toBe(false);
  expect(flow.step.value).toBe('Confirmation');
  flow.NewAccount_ConfirmationFinish();
  expect(events.Finish).toHaveBeenCalledWith(MainFlow.Login, customer?.id);
  expect(VQM_Onboarding_MCW.NewUser_FirstName.value).toBe('');
});

test('the log of a sign-up, which is sent to the back end, holds the number, but neither names nor dates', async () => {
  const flow = newAccount();
  const personal = { FirstName: 'Basia', LastName: 'Kowalska', DateOfBirth: '1990-05-06' };
  await flow.NewAccount_PesonalDataDataChanged(NewCustomerRec(personal), true);
  // The rows may arrive after the step has ended, so the whole check is repeated until it passes
  // or the time is up.
  await vi.waitFor(async () => {
    const log = JSON.stringify(await LocalCustomerActivity.rows());
    expect(log).toContain('Personal data changed');
    expect(log).toContain(newcomer);
    // The values form one pattern, Basia|Kowalska|1990-05-06, so a single one of them in the log
    // fails the test.
    expect(log).not.toMatch(new RegExp(Object.values(personal).join('|')));
  });
});

test('a newcomer cannot go on without the consents, nor get an account without a store', async () => {
  const flow = newAccount();
  // Going back takes the consents with it: NextOnClick alone stays at Terms until LegalCanContinue
  // reports them again.
  await flow.BackOnClick();
  flow.NextOnClick();
  expect(flow.step.value).toBe('Terms');
  flow.LegalCanContinue(mandatory, true);
  flow.NextOnClick();
  await flow.NewAccount_PesonalDataDataChanged(NewCustomerRec({ FirstName: 'Basia' }), true);
  // The store id is still 0, so the flow opens the chooser instead of sending a creation call.
  await flow.NextOnClick();
  expect(flow.step.value).toBe('SelectStore');
  expect(journal(CreateNewUserAndAcceptTerms)).toEqual([]);
});

test('after a lost connection the shopper goes on from the same step', async () => {
  const flow = newAccount();
  switchCall(CreateNewUserAndAcceptTerms, { status: 503 });
  await expect(answerUpToTheStore(flow)).rejects.toThrow(CommunicationException);
  // The step was set to StoreInfo before the call went out, and the store id is kept, so
  // NextOnClick is enough for the retry.
  expect([flow.step.value, flow.isWorking.value]).toEqual(['StoreInfo', false]);
  switchCall(CreateNewUserAndAcceptTerms);
  // As one try has been made, createOnce first asks whether the number has an account by now. It
  // has none here, so the creation call is sent a second time.
  await flow.NextOnClick();
  expect(flow.step.value).toBe('Confirmation');
});

test('an account whose answer was lost is found by the second try', async () => {
  const flow = newAccount();
  switchCall(CreateNewUserAndAcceptTerms, { status: 503 });
  await expect(answerUpToTheStore(flow)).rejects.toThrow(CommunicationException);
  // Stands for a first call that did reach the back end although its answer was lost. The second
  // try finds this id by the phone number and must not create another account.
  const { id } = addCustomer({
    phoneNumber: newcomer,
    firstName: 'Basia',
    storeId: inSopot,
    locale: 'pl-PL',
  });
  // The account keeps the name of the first try: its owner is told to have a look.
  await flow.NewAccount_PesonalDataDataChanged(NewCustomerRec({ FirstName: 'Barbara' }), true);
  await flow.NextOnClick();
  expect(feedbackMessage.value?.text).toContain('Sprawdź w Profilu');
  flow.NewAccount_ConfirmationFinish();
  expect(events.Finish).toHaveBeenCalledWith(MainFlow.Login, id);
  // The one entry is the failed first try; the second ended with the lookup.
  expect(journal(CreateNewUserAndAcceptTerms)).toHaveLength(1);
});

// An id of 0 has to fail like a refusal: createOnce keeps the first account it gets, so a 0 would
// stay with the flow until Finish.
test.each([
  ['a refusal', { refusal: 'no' }, 'no'],
  ['an answer that names no customer', { answer: { user: 0, outputs: { CustomerId: 0 } } }, /./],
])('%s is no account', async (_, answer, reason) => {
  const flow = newAccount();
  switchCall(CreateNewUserAndAcceptTerms, answer);
  await expect(answerUpToTheStore(flow)).rejects.toThrow(reason);
  expect(flow.step.value).toBe('StoreInfo');
});

test('a code that runs out on the way leads back to the number', async () => {
  const flow = newAccount();
  noteSentCode(newcomer);
  // needCode looks up the number in the state that beginAccount sets; without a number there it
  // returns without checking the code.
  beginAccount(toNewcomer(newcomer, ''));
  // Only the clock jumps, by ten minutes. Real timers keep running, so whatever the flow awaits
  // can still end.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 10 * 60_000 });
  await expect(answerUpToTheStore(flow)).rejects.toThrow('Kod z SMS-a wygasł');
  vi.useRealTimers();
  expect(signInStep.value).toBe(MainFlow.VerifyPhoneNumber);
  expect(journal(CreateNewUserAndAcceptTerms)).toEqual([]);
  // This state belongs to the module, not to the flow, and would otherwise last beyond the test.
  forgetAccount();
});

test('an invitation is answered once, for the new customer', async () => {
  const flow = newAccount(7);
  await answerUpToTheStore(flow);
  expect(flow.step.value).toBe('HouseHold');
  deliver(AnswerInvitation, {});
  // Two taps at once: the second starts before the first has ended, yet only one decision may
  // reach the back end.
  await Promise.all([
    flow.HouseHold_AcceptHouseHoldAnswer(false),
    flow.HouseHold_AcceptHouseHoldAnswer(false),
  ]);
  expect(journal(AnswerInvitation)).toHaveLength(1);
  // The decision carries the id of the account created in the same run, so the creation has to
  // come first.
  expect(journal(AnswerInvitation)[0]?.request).toMatchObject({
    inputs: { HouseholdMemberId: 7, IsAccept: false, CustomerId: customerWithNumber(newcomer)?.id },
  });
});

/**
 * The card brings its own store, so no chooser is needed; the next NextOnClick creates the
 * account.
 */
function cardHoldersAccount(HouseholdMemberId = 0) {
  acceptCode(phoneSession(), cardHolder);
  const card = { CustomerExternalId: 'ZIV-102', PhoneNumber: cardHolder, StoreId: inTarnow };
  const flow = new CardHolderFlow({ current: { ...given, ...card, HouseholdMemberId, StepInput: 'Terms' } });
  flow.LegalCanContinue(mandatory, true);
  flow.NextOnClick();
  return flow;
}

test('a card holder gets an account for the card, whose terms are accepted with the new id', async () => {
  const flow = cardHoldersAccount();
  // Fails the second of two calls: the account exists by then, but its terms are still open.
  switchCall(AcceptTerms, { status: 503 });
  await expect(flow.NextOnClick()).rejects.toThrow();
  const customer = customerWithNumber(cardHolder);
  // The flow sends no name with the creation call, so Zofia comes from the back end's own data.
  expect(customer).toMatchObject({ firstName: 'Zofia', storeId: inTarnow, answersFirst: ['terms'] });
  switchCall(AcceptTerms);
  // createOnce hands out the account it has kept, so this try repeats only the consents.
  await flow.NextOnClick();
  expect(customer?.answersFirst).toEqual([]);
  expect(journal(CreateExistedUserInVuzire)).toHaveLength(1);
  flow.finish();
  expect(events.Finish).toHaveBeenCalledWith(MainFlow.Login, customer?.id);
});

test('a card holder who comes back from the confirmation is not asked about the invitation again', async () => {
  const flow = cardHoldersAccount(7);
  deliver(AnswerInvitationOfCardHolder, {});
  await flow.NextOnClick();
  await flow.HouseHold_AcceptHouseHoldAnswer(true);
  flow.BackOnClick();
  expect(flow.step.value).toBe('StoreAssignedAutomaticly');
  // HouseholdMemberId is still 7, but the flow remembers that the invitation was answered. It
  // therefore skips HouseHold and completes again, without a second decision or a second account.
  await flow.NextOnClick();
  expect(flow.step.value).toBe('Confirmation');
  expect(journal(AnswerInvitationOfCardHolder)).toHaveLength(1);
  expect(journal(CreateExistedUserInVuzire)).toHaveLength(1);
});
