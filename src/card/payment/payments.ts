import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { now } from '../../runtime/values/dateTime.ts';
import { isRowUntold } from '../../sync/choices.ts';
import { OfflineDataSync_OnCustomerSync } from '../../sync/sequences.ts';
import { cardCalls, profileCalls, virtCardCalls } from '../cardCalls.ts';
import { noteBackEnd } from './standing.ts';

export interface Payments {
  /** As the phone knows the customer. */
  isOn(): boolean;
  /** Gives the text that pays with this card, or an empty one when the back end knows of no payments. */
  fetchPayment(CustomerCardNumber: string): Promise<string>;
}

const paymentText = (...parts: string[]) => ['1', ...parts].join(',');

/** Of the card that is shown to the till. */
const paymentsAtTheTill = (calls: typeof cardCalls): Payments => ({
  isOn: () => cardCopy.IsBlikFullSetUp.value && cardCopy.IsBlikPaymentOn.value,
  fetchPayment: async (CustomerCardNumber) => {
    let { IsBlikFullSetUp } = await calls.GetCustomerData();
    if (!IsBlikFullSetUp && isRowUntold()) {
      // Only this phone knows of the set-up yet.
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

/** Of the code on the profile. It has no time stamp of the back end's. */
export const profilePayments: Payments = {
  isOn: () => cardCopy.IsBlikPaymentOn.value,
  fetchPayment: async (CustomerCardNumber) => {
    const isSetUp = cardCopy.IsBlikFullSetUp.peek() || (await profileCalls.GetCustomerData()).IsBlikFullSetUp;
    if (!isSetUp) return '';
    const { PaymentDataBlock } = await profileCalls.GetBlinkPaymentDataBlock();
    return paymentText(CustomerCardNumber, now().replace(/[-:]/g, ''), PaymentDataBlock);
  },
};
