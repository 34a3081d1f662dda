import { useModel, useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { onLifeCycle } from '../../runtime/work/lifeCycle.ts';
import { cardPayments, type Payments } from '../payment/payments.ts';
import { CardCode } from './CardCode.ts';

/** The model of a card's code. It asks the back end for payments only while `mayAsk` is `true`. */
export function useCardCode(mayAsk: boolean, payments: Payments = cardPayments) {
  const isShown = useSignal(mayAsk);
  useEffect(() => {
    isShown.value = mayAsk;
  }, [mayAsk, isShown]);
  useEffect(
    () =>
      onLifeCycle('resume', () => {
        if (!isShown.peek()) return;
        // As if it was opened anew: payments may have been switched on or off meanwhile, also on another phone.
        isShown.value = false;
        isShown.value = true;
      }),
    [isShown],
  );
  return useModel(() => new CardCode({ payments, isShown }));
}
