import { computed, createModel, effect, type ReadonlySignal, signal } from '@preact/signals-core';
import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { isOnline } from '../../platform/network.ts';
import { CommunicationException } from '../../runtime/work/exceptions.ts';
import { background } from '../../runtime/work/run.ts';
import type { Payments } from '../payment/payments.ts';
import { knownText, readStored } from './deciphered.ts';

interface Sources {
  payments: Payments;
  /** The back end is asked for payments only while the code is on show. */
  isShown: ReadonlySignal<boolean>;
}

/** For how long the bank accepts a payment's text, in milliseconds. */
const validity = 600_000;
/** So long before its end a new one is asked for: the card never stops paying in between. */
const lead = 30_000;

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

/** Asks for a payment when the code is shown, and for a new one before it expires. The last one stays until then. */
function paymentWith(number: ReadonlySignal<string>, { payments, isShown }: Sources) {
  const { latest, isOn, fetchPayment } = payments;
  const question = signal<Exclude<Payment, 'ready'>>('none');
  /** The latest question's answer. Earlier answers are ignored, as are all once the code is hidden. */
  let awaited: ReturnType<typeof fetchPayment> | undefined;
  let nextQuestion = 0;

  // The former customer's payment is of no use to the next one.
  const own = computed(() => (latest.value?.CustomerCardNumber === number.value ? latest.value : undefined));
  const text = computed(() => own.value?.text);
  const payment = computed((): Payment => (own.value?.pays ? 'ready' : question.value));

  const PrepareCardAndQrCode = async () => {
    const CustomerCardNumber = number.peek();
    const askedAt = Date.now();
    const answer = fetchPayment(CustomerCardNumber);
    awaited = answer;
    nextQuestion = askedAt + validity - lead;
    question.value = 'asked for';
    try {
      const found = await answer;
      if (awaited !== answer) return;
      if (!found) latest.value = undefined;
      else if (found.pays || !own.peek()?.pays)
        latest.value = { ...found, CustomerCardNumber, end: askedAt + validity };
      if (found && !found.pays) throw new CommunicationException('the payment service has failed');
      question.value = 'none';
    } catch (failure) {
      if (awaited === answer) question.value = 'missing';
      throw failure;
    }
  };

  effect(() => {
    if (!number.value || !isShown.value || !isOn()) return;
    const isConnected = isOnline.value;
    const keepUpToDate = () => {
      const now = Date.now();
      const { end = 0 } = latest.peek() ?? {};
      if (now >= end) latest.value = undefined;
      if (isConnected && now >= nextQuestion) background('PrepareCardAndQrCode', PrepareCardAndQrCode);
    };
    nextQuestion = 0;
    keepUpToDate();
    // Checked each second by the clock, because timers stop while the phone sleeps.
    const timer = setInterval(keepUpToDate, 1000);
    return () => {
      clearInterval(timer);
      awaited = undefined;
      question.value = 'none';
    };
  });
  return { payment, text, askAgain: PrepareCardAndQrCode };
}
