/*
 * Declares small records around synchronisation: units, segmentation, countries and stores. Those
 * made with single hold exactly one field, and the joined rows nest whole records under their own
 * names.
 */
import { StoreOpeningHoursRec } from '../model/stores/openingHoursRecords.ts';
import { StoreRec } from '../model/stores/StoreRec.ts';
import { single } from '../model/wrapper.ts';
import { boolean, integer, required, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

/**
 * The Id is text and marked as required, here and in SyncUnitRec.
 */
export const MainSyncUnitRec = single('MainSyncUnitRec', { Id: required(text()) });
export const SyncUnitRec = single('SyncUnitRec', { Id: required(text()) });
export const LegalDocumentSyncStructRec = single('LegalDocumentSyncStructRec', { IsNewDocuments: boolean() });

export const SegmentationTypeIdentifierRecord = single('SegmentationTypeIdentifierRecord', {
  SegmentationTypeIdentifier: integer(),
});

export const CountriesRec = record('CountriesRec', { Code: text(), Name: text() });
export const CountriesTextRecord = record('CountriesTextRecord', {
  Countries: CountriesRec,
  CountryCode: text(),
});

/**
 * One store beside one opening hours entry, each kept whole so that fields of the same name cannot
 * collide.
 */
export const StoreStoreOpeningHoursRecord = record('StoreStoreOpeningHoursRecord', {
  Store: StoreRec,
  StoreOpeningHours: StoreOpeningHoursRec,
});
