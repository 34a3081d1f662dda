/** The states of an activation. */
export const PaymentActivationStatus2 = {
  pending: 1,
  active: 2,
  failed: 3,
  /** The shopper's banking app does not offer it. */
  notOffered: 4,
  unavailable: 5,
  expired: 6,
} as const;
export type PaymentActivationStatus2 =
  (typeof PaymentActivationStatus2)[keyof typeof PaymentActivationStatus2];
