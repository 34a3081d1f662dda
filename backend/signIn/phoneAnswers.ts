import { setTimeout as sleep } from 'node:timers/promises';
import { ErrorType } from '../../src/model/events/ErrorType.ts';
import { MainFlow } from '../../src/onboarding/MainFlow.ts';
import {
  CalculateNextStep,
  DataActionGetSiteProperty,
  DataActionGetTimeout,
  GenerateJWT_Challenge,
  pIv,
  QIn2,
} from '../../src/onboarding/phone/phoneCalls.ts';
import type { ValuesOf } from '../../src/runtime/values/fields.ts';
import { answer } from '../answer.ts';
import { checkChallenge, makeChallenge } from '../challenge.ts';
import { holderWithNumber } from '../customers/cardHolders.ts';
import { externalId } from '../customers/customerData.ts';
import { type Customer, customerWithNumber } from '../customers/customers.ts';
import { invitationTo } from '../household/memberships.ts';
import { people, type SignInRoad } from '../people.ts';
import { switchOf } from '../switches.ts';
import { minutesBlocked, sendCode, takeCode } from './codes.ts';
import { acceptCode, acceptedNumber, needAcceptedCode } from './logIn.ts';

// No captcha: a phone without the internet could not pass it. The simulated phone turns it on with a switch.
answer(DataActionGetSiteProperty, () => ({ Enable: false }));

function asksForCaptcha(): boolean {
  const switched = switchOf(DataActionGetSiteProperty)?.answer as
    | { outputs?: { Enable?: boolean } }
    | undefined;
  return switched?.outputs?.Enable === true;
}

answer(DataActionGetTimeout, () => ({ Timeout: 60 }));
answer(GenerateJWT_Challenge, () => ({ Token: makeChallenge() }));

const roadOf = (phoneNumber: string): SignInRoad =>
  people.find((person) => person.phoneNumber === phoneNumber)?.road ?? 'new account';

/** What some numbers get in place of an SMS. */
const refusals: { [Road in SignInRoad]?: Partial<ValuesOf<typeof QIn2.outputs>> } = {
  'blocked for 30 minutes': { IsBlocked: true, BlockedInMinutes: 30 },
  'no SMS': { IsQIn: false },
  'text with [RC]': { ErrorMessage: '[RC] The captcha takes this phone for a machine' },
  'text with [FCERR]': { ErrorMessage: '[FCERR] E-1042: the customer system does not answer' },
};

answer(QIn2, async ({ mI_: phoneNumber, Nung, ChallengToken, RecaToken }) => {
  if (!checkChallenge(ChallengToken, Nung) || !/^\d{6,15}$/.test(phoneNumber)) return { IsQIn: false };
  if (!RecaToken && asksForCaptcha()) return { ErrorMessage: '[RC] There is no captcha token' };
  const BlockedInMinutes = minutesBlocked(phoneNumber);
  if (BlockedInMinutes) return { IsBlocked: true, BlockedInMinutes };
  const road = roadOf(phoneNumber);
  if (road === 'no answer in time') await sleep(11_000);
  const refusal = refusals[road];
  if (!refusal) sendCode(phoneNumber);
  return refusal ?? { IsQIn: true };
});

answer(pIv, ({ PhoneNumber, InsertedPinCode }, session) => {
  // A phone that has missed the answer sends the code again.
  if (acceptedNumber(session) === PhoneNumber && session.accepted?.code === InsertedPinCode)
    return { IsSMSSent: true };
  if (takeCode(PhoneNumber, InsertedPinCode)) {
    acceptCode(session, PhoneNumber, InsertedPinCode);
    return { IsSMSSent: true };
  }
  const BlockedInMinutes = minutesBlocked(PhoneNumber);
  return { IsBlocked: BlockedInMinutes > 0, BlockedInMinutes };
});

type NextStepAnswer = Partial<ValuesOf<typeof CalculateNextStep.outputs>>;

/** The next steps of numbers that get no account. */
const nextSteps: { [Road in SignInRoad]?: NextStepAnswer } = {
  'blocked customer': { ErrorTypeIdentifier: ErrorType.BlockedUser, ErrorMessage: 'The customer is blocked' },
  'another error': { ErrorTypeIdentifier: 'CustomerSystem', ErrorMessage: 'The customer cannot be read' },
};

function nextStepOf(customer: Customer): NextStepAnswer {
  const { id, storeId, answersFirst = [], phoneNumber } = customer;
  const ShowTerms = answersFirst.includes('terms');
  // The host may have withdrawn the invitation.
  const HouseholdMemberId = answersFirst.includes('invitation') ? (invitationTo(phoneNumber)?.id ?? 0) : 0;
  return {
    NextStep: ShowTerms || HouseholdMemberId ? MainFlow.AccountExist : MainFlow.Login,
    CustomerId: id,
    CustomerExternalId: externalId(customer),
    DefaultStore: storeId,
    ShowTerms,
    HouseholdMemberId,
  };
}

answer(CalculateNextStep, ({ PhoneNumber }, session) => {
  needAcceptedCode(session, PhoneNumber);
  const customer = customerWithNumber(PhoneNumber);
  if (customer) return nextStepOf(customer);
  const HouseholdMemberId = invitationTo(PhoneNumber)?.id;
  const holder = holderWithNumber(PhoneNumber);
  if (holder)
    return {
      HouseholdMemberId,
      NextStep: MainFlow.AssociateWithAccount,
      DefaultStore: holder.storeId,
      CustomerExternalId: holder.externalId,
    };
  return { HouseholdMemberId, ...(nextSteps[roadOf(PhoneNumber)] ?? { NextStep: MainFlow.NewAccount }) };
});
