import { FromatPhone } from '../../common/phone/FromatPhone.ts';

/** The number as it stands everywhere in the app. */
export const usePhoneNumberFormated = (PhoneNumber: string) => FromatPhone(PhoneNumber);
