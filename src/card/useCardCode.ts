import { computed, useModel, useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { Zivrana } from '../model/Zivrana.ts';
import { isOnline } from '../platform/network.ts';
import { cardCopy } from '../store/customer/cardCopy.ts';
import { CardCode } from './CardCode.ts';
import { cardCalls } from './cardCalls.ts';
import { openPaymentActivation } from './openScreens.ts';

/** The text with which a till takes the payment too. Its time stamp is asked for first. */
async function fetchPayment(CustomerCardNumber: string): Promise<string> {
  const { IsBlikFullSetUp } = await cardCalls.GetCustomerData();
  if (!IsBlikFullSetUp) return '';
  const { TimeStamp } = await cardCalls.GetTimeStamp();
  const { PaymentDataBlock } = await cardCalls.GetBlinkPaymentDataBlock();
  return `1,${CustomerCardNumber},${TimeStamp},${PaymentDataBlock}`;
}

const isPayingByPhone = () => cardCopy.IsBlikFullSetUp.value && cardCopy.IsBlikPaymentOn.value;

/** The code of a card that may ask the back end for payments now, or must do without them. */
export function useCardCode(mayAsk: boolean) {
  const isAsking = useSignal(mayAsk);
  const code = useModel(() => {
    const isPaying = computed(() => isAsking.value && isOnline.value && isPayingByPhone());
    return new CardCode({ isPaying, fetchPayment });
  });
  useEffect(() => {
    isAsking.value = mayAsk;
    if (mayAsk) void CheckBlikActivationIfRunning();
  }, [mayAsk, isAsking]);
  return code;
}

/** The shopper may have left the app to confirm payments at the bank, and has to learn what came of it. */
async function CheckBlikActivationIfRunning(): Promise<void> {
  if (isOnline.peek() && Zivrana.IsStartBlikActivation.peek()) await openPaymentActivation();
}
