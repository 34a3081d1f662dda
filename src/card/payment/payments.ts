import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { now } from '../../runtime/values/dateTime.ts';
import { isRowUntold } from '../../sync/choices.ts';
import { OfflineDataSync_OnCustomerSync } from '../../sync/sequences.ts';
import { cardCalls, profileCalls, virtCardCalls } from '../cardCalls.ts';
import { noteBackEnd } from './standing.ts';

export interface Payments {
  /** Whether payments are on, by the customer's data on the phone. */
  isOn(): boolean;
  /** Returns the text that pays with this card, or an empty one when payments are not set up at the back end. */
  fetchPayment(CustomerCardNumber: string): Promise<string>;
}

const paymentText = (...parts: string[]) => ['1', ...parts].join(',');

/** For the card that is shown at the till. */
const paymentsAtTheTill = (calls: typeof cardCalls): Payments => ({
  isOn: () => cardCopy.IsBlikFullSetUp.value && cardCopy.IsBlikPaymentOn.value,
  fetchPayment: async (CustomerCardNumber) => {
    let { IsBlikFullSetUp } = await calls.GetCustomerData();
    if (!IsBlikFullSetUp && isRowUntold()) {
      // The set-up has not reached the back end yet.
      await OfflineDataSync_OnCustomerSync();
      ({ IsBlikFullSetUp } = await calls.GetCustomerData());
    }
    noteBackEnd(IsBlikFullSetUp);
    if (!IsBlikFullSetUp) return '';
    const { TimeStamp } = await calls.GetTimeStamp();
    const { PaymentDataBlock } = await calls.GetBlinkPaymentDataBlock();
    return paymentText(CustomerCardNumber, TimeStamp, PaymentDataBlock);
  },
});

export const cardPayments = paymentsAtTheTill(cardCalls);
export const virtCardPayments = paymentsAtTheTill(virtCardCalls);

/** For the code on the profile. Its time stamp is the phone's. */
export const profilePayments: Payments = {
  isOn: () => cardCopy.IsBlikPaymentOn.value,
  fetchPayment: async (CustomerCardNumber) => {
    const isSetUp = cardCopy.IsBlikFullSetUp.peek() || (await profileCalls.GetCustomerData()).IsBlikFullSetUp;
    if (!isSetUp) return '';
    const { PaymentDataBlock } = await profileCalls.GetBlinkPaymentDataBlock();
    return paymentText(CustomerCardNumber, now().replace(/[-:]/g, ''), PaymentDataBlock);
  },
};
