import { StoreOpeningHoursRec } from '../../src/model/stores/openingHoursRecords.ts';
import { StoreRec } from '../../src/model/stores/StoreRec.ts';
import { single } from '../../src/model/wrapper.ts';
import { boolean, integer, required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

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

export const StoreStoreOpeningHoursRecord = record('StoreStoreOpeningHoursRecord', {
  Store: StoreRec,
  StoreOpeningHours: StoreOpeningHoursRec,
});
