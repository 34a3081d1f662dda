import { randomBytes } from 'node:crypto';
import { cardCalls, profileCalls, virtCardCalls } from '../../src/card/cardCalls.ts';
import { now } from '../../src/runtime/values/dateTime.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import { signedIn } from '../sessions.ts';

for (const calls of [cardCalls, virtCardCalls, profileCalls]) {
  answer(calls.GetCustomerData, (_, session) => ({ IsBlikFullSetUp: customerOf(session).paysByPhone }));
  answer(calls.GetBlinkPaymentDataBlock, (_, session) => {
    signedIn(session);
    // Stands for the data by which the bank checks a payment.
    return { PaymentDataBlock: randomBytes(126).toString('base64url') };
  });
}

for (const { GetTimeStamp } of [cardCalls, virtCardCalls])
  answer(GetTimeStamp, () => ({ TimeStamp: now().replace(/[-:]/g, '') }));
