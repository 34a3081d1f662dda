/*
 * Derives the type of the answer from the call itself, and tells an undecided activation from an
 * active one. An answer that is neither has failed in some way.
 */
import type { CheckBlikActivationReady } from '../blikCalls.ts';
import { PaymentActivationStatus2 } from './PaymentActivationStatus2.ts';

/** What the back end says about an activation. */
export type ActivationAnswer = Awaited<ReturnType<typeof CheckBlikActivationReady>>;

/**
 * Both values keep the polling going.
 */
export const isPending = ({ PaymentActivationStatusId }: ActivationAnswer) =>
  PaymentActivationStatusId === 0 || PaymentActivationStatusId === PaymentActivationStatus2.pending;

export const isActive = ({ PaymentActivationStatusId }: ActivationAnswer) =>
  PaymentActivationStatusId === PaymentActivationStatus2.active;
