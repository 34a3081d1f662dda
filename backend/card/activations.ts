import { PaymentActivationStatus2 } from '../../src/card/blik/activation/PaymentActivationStatus2.ts';
import type { Both } from '../inLanguage.ts';
import { remembered } from '../remembered.ts';

/** The bank's decision about each customer's activation. The code itself is not stored. */
export const activations = remembered<Record<number, PaymentActivationStatus2>>('activations', () => ({}));

/** The last digit of a code chooses the outcome by its id. All other digits succeed. */
export function outcomeOf(BlikCode: string): PaymentActivationStatus2 {
  const chosen = Number(BlikCode.at(-1));
  return (
    Object.values(PaymentActivationStatus2).find((id) => id === chosen) ?? PaymentActivationStatus2.active
  );
}

export const reasons: Partial<Record<PaymentActivationStatus2, Both>> = {
  [PaymentActivationStatus2.failed]: ['Odrzucono w aplikacji banku.', 'It was declined in the banking app.'],
};
