import { ownText } from '../runtime/navigation/ownText.ts';
import { screen } from '../runtime/navigation/screen.ts';
import { boolean } from '../runtime/values/fields.ts';

// Payments by phone: from the first question to switching them off again.

const card = { flow: 'Card' };

export const Blik0SetUpStart = screen('Blik0SetUpStart', {
  ...card,
  inputs: {
    /** Started from the menu, not from the card. */
    IsStartingPointMenu: boolean(),
  },
});
export const PaymentLegalTerms = screen('PaymentLegalTerms', card);
export const Blik1SetUpWithCode = screen('Blik1SetUpWithCode', card);
export const Blik1SetUpWithoutCode = screen('Blik1SetUpWithoutCode', card);

export const Blik3Code = screen('Blik3Code', card);
/** The code comes from `typedCode`: browsers would keep it in the address. */
export const Blik4VerifyCode = screen('Blik4VerifyCode', {
  ...card,
  inputs: {
    /** Goes on waiting for an activation that was begun before. */
    OnlyWaiting: boolean(),
  },
});

/** The reason, as `errorText` writes it. */
const failure = { failedText_In: ownText() };

export const Blik51CodeCancel = screen('Blik51CodeCancel', card);
export const Blik51CodeExpire_FREEZ_FOR_NOW = screen('Blik51CodeExpire_FREEZ_FOR_NOW', card);
export const Blik51CodeFailed = screen('Blik51CodeFailed', { ...card, inputs: failure });
export const Blik51CodeFailedAppIsNoInBank = screen('Blik51CodeFailedAppIsNoInBank', {
  ...card,
  inputs: failure,
});
export const Blik51ServerUnavailable = screen('Blik51ServerUnavailable', card);
export const Blik52CodeValid = screen('Blik52CodeValid', card);

export const BlikMenu = screen('BlikMenu', card);
export const BlikDesactivate = screen('BlikDesactivate', card);
export const BlikDezactivateSuccessfully = screen('BlikDezactivateSuccessfully', card);
