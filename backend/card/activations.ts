import { PaymentActivationStatus2 } from '../../src/card/blik/activation/PaymentActivationStatus2.ts';
import type { Both } from '../inLanguage.ts';
import { remembered } from '../remembered.ts';

/** What the bank will say to each customer's activation. The code itself is forgotten at once. */
export const activations = remembered<Record<number, PaymentActivationStatus2>>('activations', () => ({}));

/** The last digit of a code chooses the outcome by its number; any other than these succeeds. */
export function outcomeOf(BlikCode: string): PaymentActivationStatus2 {
  const chosen = Number(BlikCode.at(-1));
  return (
    Object.values(PaymentActivationStatus2).find((id) => id === chosen) ?? PaymentActivationStatus2.active
  );
}

export const reasons: Partial<Record<PaymentActivationStatus2, Both>> = {
  [PaymentActivationStatus2.failed]: ['Odrzucono w aplikacji banku.', 'It was declined in the banking app.'],
};
