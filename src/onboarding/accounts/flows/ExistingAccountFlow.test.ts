import { beforeEach, expect, test, vi } from 'vitest';
import { customerWithNumber, findCustomer } from '../../../../backend/customers/customers.ts';
import { answerInvitation, invitationTo, membershipOf } from '../../../../backend/household/memberships.ts';
import { journal } from '../../../../backend/journal.ts';
import { acceptCode } from '../../../../backend/signIn/logIn.ts';
import { deliver } from '../../../../test/deliver.ts';
import { phoneSession, startPhone } from '../../../../test/startPhone.ts';
import { UserException } from '../../../runtime/work/exceptions.ts';
import { MainFlow } from '../../MainFlow.ts';
import { ExistingAccountFlow } from './ExistingAccountFlow.ts';
import { KxAccountExist } from './KxAccountExist.ts';
import {
  AcceptTermsOfExistingAccount,
  AnswerInvitationOfExistingAccount,
  CreateExistedUserInVuzire,
  GetHouseholdMemberById,
} from './signUpCalls.ts';

const withTerms = '48500000103';
const invited = '48500000104';
const idOf = (phoneNumber: string) => customerWithNumber(phoneNumber)?.id ?? 0;
const events = { Finish: vi.fn(), Back: vi.fn() };

beforeEach(async () => {
  vi.clearAllMocks();
  await startPhone();
});

test('changed terms come first, then the invitation, and each is sent once', async () => {
  acceptCode(phoneSession(), withTerms);
  const CustomerId = idOf(withTerms);
  const flow = new ExistingAccountFlow({
    current: {
      ...events,
      StepInput: KxAccountExist.Terms,
      CustomerId,
      CustomerExternalId: '',
      HouseholdMemberId: 7,
    },
  });
  flow.NextOnClick();
  expect(journal(AcceptTermsOfExistingAccount)).toEqual([]);
  flow.LegalCanContinue([12], true);
  await Promise.all([flow.NextOnClick(), flow.NextOnClick()]);
  expect(journal(AcceptTermsOfExistingAccount)).toHaveLength(1);
  expect(findCustomer(CustomerId)).toMatchObject({ answersFirst: [], hasNewLegalDocuments: false });
  expect(flow.step.value).toBe(KxAccountExist.HouseHold);
  await flow.BackOnClick();
  expect(events.Back).not.toHaveBeenCalled();
  deliver(AnswerInvitationOfExistingAccount, {});
  await flow.HouseHold_AcceptHouseHoldAnswer(true);
  expect(events.Finish.mock.calls).toEqual([[MainFlow.Login, CustomerId]]);
});

test.each([true, false])('an invitation is answered: %s', async (IsAccept) => {
  acceptCode(phoneSession(), invited);
  const id = idOf(invited);
  const HouseholdMemberId = invitationTo(invited)?.id ?? 0;
  const { List } = await GetHouseholdMemberById({ HouseHoldMemberId: HouseholdMemberId });
  expect(List[0]?.Customer).toEqual({ Id: 0, FirstName: 'Ewa', PhoneNumber: '', Email: '' });
  await AnswerInvitationOfExistingAccount({ HouseholdMemberId, IsAccept, CustomerId: id });
  expect(invitationTo(invited)).toBeUndefined();
  expect(membershipOf(invited)?.host).toBe(IsAccept ? '48500000003' : undefined);
});

test('an invitation that the host has withdrawn does not stop the login', async () => {
  acceptCode(phoneSession(), invited);
  const CustomerId = idOf(invited);
  const HouseholdMemberId = invitationTo(invited)?.id ?? 0;
  const StepInput = KxAccountExist.HouseHold;
  const inputs = { ...events, StepInput, CustomerId, CustomerExternalId: '', HouseholdMemberId };
  const flow = new ExistingAccountFlow({ current: inputs });
  answerInvitation(invited, HouseholdMemberId, false);
  await flow.HouseHold_AcceptHouseHoldAnswer(false);
  expect(events.Finish).toHaveBeenCalledOnce();
});

test('a phone cannot answer for another number, nor take its card', async () => {
  acceptCode(phoneSession(), withTerms);
  const CustomerId = idOf(invited);
  const attempts = [
    () => AcceptTermsOfExistingAccount({ AcceptedLegalDocumentIdList: [12], CustomerId }),
    () => AnswerInvitationOfExistingAccount({ HouseholdMemberId: CustomerId, IsAccept: true, CustomerId }),
    () => GetHouseholdMemberById({ HouseHoldMemberId: CustomerId }),
    () =>
      CreateExistedUserInVuzire({
        DeafultStoreId: 3,
        DeafultLocale: 'pl-PL',
        CustomerExternalId: 'ZIV-102',
        PinCode: '',
        PhoneNumber: withTerms,
      }),
  ];
  for (const attempt of attempts) await expect(attempt()).rejects.toThrow(UserException);
});
