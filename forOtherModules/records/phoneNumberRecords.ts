/*
 * Describes a phone number that was read in four parts, namely its pieces, its formatted forms,
 * its checks and the input itself, which PhoneInformationRec gathers into one record. The parts
 * are declared first because the gathering record uses them as its fields.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { LocalPhoneCountryRec } from '../../src/phoneData/content/LocalPhoneCountry.ts';
import { boolean, phoneNumber, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

// What is told of a phone number that was read.

export const InformationRec = record('InformationRec', { CountryCode: text(), NationalNumber: text() });
export const FormattedRec = record('FormattedRec', { International: text(), National: text() });
export const ValidationRec = record('ValidationRec', {
  IsValid: boolean(),
  IsPossible: boolean(),
  IsNonGeographic: boolean(),
});
/**
 * FullNumber has the phoneNumber() field type, while Number is ordinary text.
 */
export const InputInformationRec = record('InputInformationRec', {
  Number: text(),
  FullNumber: phoneNumber(),
});

export const PhoneInformationRec = record('PhoneInformationRec', {
  Information: InformationRec,
  Formatted: FormattedRec,
  Validation: ValidationRec,
  InputInformation: InputInformationRec,
});

/**
 * Id is left out on purpose of this pick, so PhoneTypeRec has no identifier.
 */
const { Label, Order, Is_Active } = listRow;
export const PhoneTypeRec = record('PhoneTypeRec', { Label, Order, Is_Active });

/** A country as a choice: its calling code with the plus. */
export const TextLocalPhoneCountryRecord = record('TextLocalPhoneCountryRecord', {
  CountryCode: text(),
  LocalPhoneCountry: LocalPhoneCountryRec,
});
