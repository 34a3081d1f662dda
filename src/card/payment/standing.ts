import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { boolean } from '../../runtime/values/fields.ts';

const { IsUnknownToBackEnd } = clientVariables('Payments', {
  /** Payments are on by the phone's data, but not set up at the back end. The card asks again each time it is shown. */
  IsUnknownToBackEnd: ofCustomer(boolean()),
});

export const noteBackEnd = (IsBlikFullSetUp: boolean) => {
  IsUnknownToBackEnd.value = !IsBlikFullSetUp;
};

/** How payments by phone stand, for the card and the menu alike. */
export function paymentStanding(): 'under way' | 'not set up' | 'refused' | 'off' | 'on' {
  if (Zivrana.IsStartBlikActivation.value) return 'under way';
  if (!cardCopy.IsBlikFullSetUp.value) return 'not set up';
  if (!cardCopy.IsBlikPaymentOn.value) return 'off';
  return IsUnknownToBackEnd.value ? 'refused' : 'on';
}
