import { randomBytes } from 'node:crypto';
import { cardCalls, profileCalls, virtCardCalls } from '../../src/card/cardCalls.ts';
import { now } from '../../src/runtime/values/dateTime.ts';
import { UserException } from '../../src/runtime/work/exceptions.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import type { Session } from '../sessions.ts';

type Card = Parameters<typeof cardCalls.GetCustomerData>[0];

/** The customer whose card it is. Nobody pays with another one, or with none. */
function holderOf({ CustomerCardNumber, GetLocalCustomer: { List } }: Card, session: Session) {
  const customer = customerOf(session);
  // The chain's back end may take it from either.
  const numbers = [CustomerCardNumber, List[0]?.LocalCustomer.CardNumber];
  if (numbers.every((number) => number === customer.cardNumber)) return customer;
  throw new UserException('Zivrana.CustomerError', 'Nie znamy tej karty.');
}

for (const calls of [cardCalls, virtCardCalls, profileCalls]) {
  answer(calls.GetCustomerData, (card, session) => ({
    IsBlikFullSetUp: holderOf(card, session).paysByPhone,
  }));
  answer(calls.GetBlinkPaymentDataBlock, (card, session) => {
    holderOf(card, session);
    // Stands for the data by which the bank checks a payment.
    const PaymentDataBlock = randomBytes(126).toString('base64url');
    return card.IsOneClickBlikFullSetUp ? { PaymentDataBlock } : {};
  });
}

for (const { GetTimeStamp } of [cardCalls, virtCardCalls])
  answer(GetTimeStamp, () => ({ TimeStamp: now().replace(/[-:]/g, '') }));
