import { computed, useModel, useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { isOnline } from '../../platform/network.ts';
import { cardPayments, type Payments } from '../payment/payments.ts';
import { CardCode } from './CardCode.ts';

/** The code of a card that may ask the back end for payments now, or must do without them. */
export function useCardCode(mayAsk: boolean, { isOn, fetchPayment }: Payments = cardPayments) {
  const isAsking = useSignal(mayAsk);
  useEffect(() => {
    isAsking.value = mayAsk;
  }, [mayAsk, isAsking]);
  return useModel(() => {
    const isPaying = computed(() => isAsking.value && isOnline.value && isOn());
    return new CardCode({ isPaying, fetchPayment });
  });
}
