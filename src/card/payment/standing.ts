import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { boolean } from '../../runtime/values/fields.ts';

const { IsUnknownToBackEnd } = clientVariables('Payments', {
  /** The back end has said so, whatever the phone has stored. It is asked again with every look at the card. */
  IsUnknownToBackEnd: ofCustomer(boolean()),
});

export const noteBackEnd = (IsBlikFullSetUp: boolean) => {
  IsUnknownToBackEnd.value = !IsBlikFullSetUp;
};

/** How payments by phone stand. Card and menu tell the same. */
export function paymentStanding(): 'under way' | 'not set up' | 'refused' | 'off' | 'on' {
  if (Zivrana.IsStartBlikActivation.value) return 'under way';
  if (!cardCopy.IsBlikFullSetUp.value) return 'not set up';
  if (!cardCopy.IsBlikPaymentOn.value) return 'off';
  return IsUnknownToBackEnd.value ? 'refused' : 'on';
}
