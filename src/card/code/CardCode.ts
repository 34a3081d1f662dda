import { computed, createModel, effect, type ReadonlySignal, signal } from '@preact/signals-core';
import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { background } from '../../runtime/work/run.ts';
import type { Payments } from '../payment/payments.ts';
import { knownText, readStored } from './deciphered.ts';

interface Sources extends Pick<Payments, 'fetchPayment'> {
  /** Whether the code should also pay: payments are on, the card is on show, and there is a connection. */
  isPaying: ReadonlySignal<boolean>;
}

/** For how long the bank accepts a payment's text, in milliseconds. */
const validity = 600_000;

/** What the till's scanner reads: the card's number, followed by the payment's text if payments are on. */
export const CardCode = createModel((sources: Sources) => {
  const CustomerCardNumber = numberOfTheCard();
  const { payment, text, askAgain } = paymentWith(CustomerCardNumber, sources);
  // Without a payment, the code holds the card's number.
  const QrCodeData = computed(() => text.value || CustomerCardNumber.value);
  return { CustomerCardNumber, QrCodeData, payment, askAgain };
});

function numberOfTheCard(): ReadonlySignal<string> {
  const number = signal(knownText(cardCopy.CardNumber.peek()));
  effect(() => {
    const enciphered = cardCopy.CardNumber.value;
    background('decipher the card number', async () => {
      const digits = await readStored(enciphered);
      // Meanwhile another customer may have signed in.
      if (enciphered === cardCopy.CardNumber.peek()) number.value = digits;
    });
  });
  return number;
}

export type Payment = 'none' | 'asked for' | 'ready' | 'missing';

/** Asks for a payment while the code is on show, and for a new one when it expires. */
function paymentWith(number: ReadonlySignal<string>, { isPaying, fetchPayment }: Sources) {
  const payment = signal<Payment>('none');
  const text = signal('');
  let end = 0;
  /** The latest question's answer. Earlier answers are ignored, as are all once the code is hidden. */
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
    // Checked each second by the clock, because timers stop while the phone sleeps.
    const timer = setInterval(() => Date.now() >= end && renew(), 1000);
    return () => {
      clearInterval(timer);
      awaited = undefined;
      show('none');
    };
  });
  return { payment, text, askAgain: PrepareCardAndQrCode };
}
