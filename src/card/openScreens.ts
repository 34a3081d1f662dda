import { openAddress } from '../runtime/navigation.ts';

// Screens of the payments by phone, which the card opens.

export const openPaymentSetUp = () => openAddress('/Zivrana/Blik0SetUpStart?IsStartingPointMenu=False');

/** Goes on waiting for an activation that was begun before. */
export const openPaymentActivation = () =>
  openAddress('/Zivrana/Blik4VerifyCode?ValidationCode=&OnlyWaiting=True');
