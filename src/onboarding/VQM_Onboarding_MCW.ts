import { clientVariables, customers, phones } from '../runtime/values/clientVariables.ts';
import { boolean, date, text } from '../runtime/values/fields.ts';

/** What the sign-in keeps on the phone. */
export const VQM_Onboarding_MCW = clientVariables('VQM_Onboarding_MCW', {
  /** Has to be answered with every request for a code. */
  ChallangeToken: phones(text()),
  /** The home section still asks whether the chosen store is the right one. */
  ConfirmationStore: customers(boolean(true)),
  RecaptchaThemeId: phones(text('light')),

  // What was typed of a new account, until it is there.
  NewUser_FirstName: customers(text()),
  NewUser_LastName: customers(text()),
  NewUser_Email: customers(text()),
  NewUser_BirthDate: customers(date()),
});
