import { computed, createModel, effect, type ReadonlySignal, signal } from '@preact/signals-core';
import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { background } from '../../runtime/work/run.ts';
import type { Payments } from '../payment/payments.ts';
import { knownText, readStored } from './deciphered.ts';

interface Sources extends Pick<Payments, 'fetchPayment'> {
  /** Whether the code is to pay as well: the customer wants it, it is on show, and there is a connection. */
  isPaying: ReadonlySignal<boolean>;
}

/** For how long the bank takes a payment's text, in milliseconds. */
const validity = 600_000;

/** What the till's scanner reads: the card's number, and with payments by phone also what pays. */
export const CardCode = createModel((sources: Sources) => {
  const CustomerCardNumber = numberOfTheCard();
  const { payment, text, askAgain } = paymentWith(CustomerCardNumber, sources);
  // Whatever becomes of the payment, the card's number works.
  const QrCodeData = computed(() => text.value || CustomerCardNumber.value);
  return { CustomerCardNumber, QrCodeData, payment, askAgain };
});

function numberOfTheCard(): ReadonlySignal<string> {
  const number = signal(knownText(cardCopy.CardNumber.peek()));
  effect(() => {
    const enciphered = cardCopy.CardNumber.value;
    background('decipher the card number', async () => {
      const digits = await readStored(enciphered);
      // Meanwhile there may be another one.
      if (enciphered === cardCopy.CardNumber.peek()) number.value = digits;
    });
  });
  return number;
}

export type Payment = 'none' | 'asked for' | 'ready' | 'missing';

/** A payment lives only as long as the code is on show, and gives way to a new one when it runs out. */
function paymentWith(number: ReadonlySignal<string>, { isPaying, fetchPayment }: Sources) {
  const payment = signal<Payment>('none');
  const text = signal('');
  let end = 0;
  /** The answer that counts: the last one that was asked for, as long as the code is on show. */
  let awaited: Promise<string> | undefined;

  const show = (state: Payment, found = '') => {
    payment.value = state;
    text.value = found;
  };
  const PrepareCardAndQrCode = async () => {
    const answer = fetchPayment(number.peek());
    awaited = answer;
    end = Date.now() + validity;
    show('asked for');
    try {
      const found = await answer;
      if (awaited === answer) show(found ? 'ready' : 'none', found);
    } catch (failure) {
      if (awaited === answer) show('missing');
      throw failure;
    }
  };
  const renew = () => background('PrepareCardAndQrCode', PrepareCardAndQrCode);

  effect(() => {
    if (!number.value || !isPaying.value) return;
    renew();
    // It goes by the clock: while the phone sleeps, timers rest.
    const timer = setInterval(() => Date.now() >= end && renew(), 1000);
    return () => {
      clearInterval(timer);
      awaited = undefined;
      show('none');
    };
  });
  return { payment, text, askAgain: PrepareCardAndQrCode };
}
