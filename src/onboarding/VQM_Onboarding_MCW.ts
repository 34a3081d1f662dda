import { clientVariables, ofCustomer, ofPhone } from '../runtime/values/clientVariables.ts';
import { boolean, date, phoneNumber, text } from '../runtime/values/fields.ts';

/** What the sign-in keeps on the phone. */
export const VQM_Onboarding_MCW = clientVariables('VQM_Onboarding_MCW', {
  /** The back end's challenge. Every request for a code has to bring its answer. */
  ChallangeToken: ofPhone(text()),
  /** Whether the captcha is light or dark. */
  RecaptchaThemeId: ofPhone(text('light')),
  /** The home section still asks whether the chosen store is the right one. */
  ConfirmationStore: ofCustomer(boolean(true)),
  /** The number that the customer of this phone has signed in with. */
  OwnPhoneNumber: ofCustomer(phoneNumber()),

  // What a newcomer has typed, until the account exists.
  NewUser_PhoneNumber: ofCustomer(phoneNumber()),
  NewUser_FirstName: ofCustomer(text()),
  NewUser_LastName: ofCustomer(text()),
  /** The form does not ask for it, but the activity log has a line for it. */
  NewUser_Email: ofCustomer(text()),
  NewUser_BirthDate: ofCustomer(date()),
});
