import { computed, useModel, useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { isOnline } from '../../platform/network.ts';
import { cardPayments, type Payments } from '../payment/payments.ts';
import { CardCode } from './CardCode.ts';

/** The model of a card's code. It asks the back end for payments only while `mayAsk` is `true`. */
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
