/*
 * Keeps the list of countries with their dialling prefixes in a phone table with one row for each
 * `Alpha2code`, and replaces that list as a whole.
 */
import { table } from '../../runtime/database/table.ts';
import { phoneNumber, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const LocalPhoneCountryRec = record('LocalPhoneCountryRec', {
  Alpha2code: text(),
  Country: text(),
  Alpha3code: text(),
  PhoneIndicator: phoneNumber(),
});
export type LocalPhoneCountryRec = RecordOf<typeof LocalPhoneCountryRec>;

/** The countries whose phone numbers may sign in. */
export const LocalPhoneCountry = table('LocalPhoneCountry', {
  physicalName: 'OSUSR_gum_LocalPhoneCountry',
  record: LocalPhoneCountryRec,
  belongsTo: 'phone',
  key: 'Alpha2code',
});

/**
 * A country that is absent from the new list disappears, unlike with `createOrUpdateAll`, so
 * callers must pass the complete list.
 */
export const SavePhoneCountry = (countries: readonly LocalPhoneCountryRec[]) =>
  LocalPhoneCountry.replaceAll(countries);
