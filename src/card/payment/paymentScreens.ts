import { to } from '../../runtime/navigation/navigation.ts';
import { Blik0SetUpStart, Blik4VerifyCode } from '../../screens/blik.ts';

// Screens of the payments by phone, which the card opens.

export const toPaymentSetUp = () => to(Blik0SetUpStart, { IsStartingPointMenu: false });

/** Goes on waiting for an activation that was begun before. */
export const toPaymentActivation = () => to(Blik4VerifyCode, { OnlyWaiting: true });
