import { useModel, useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { cardPayments, type Payments } from '../payment/payments.ts';
import { CardCode } from './CardCode.ts';

/** The model of a card's code. It asks the back end for payments only while `mayAsk` is `true`. */
export function useCardCode(mayAsk: boolean, payments: Payments = cardPayments) {
  const isShown = useSignal(mayAsk);
  useEffect(() => {
    isShown.value = mayAsk;
  }, [mayAsk, isShown]);
  return useModel(() => new CardCode({ payments, isShown }));
}
