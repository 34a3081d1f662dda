/*
 * Declares the records used in bringing the phone's data up to date. Some name a unit of
 * synchronisation, some pair rows of two related tables, and the last group reuses the fields of
 * the phone's own tables under new names. Because those fields are taken over and not repeated, a
 * change to a phone table changes its synchronisation record as well.
 */
import { StoreOpeningHoursRec } from '../../src/model/stores/openingHoursRecords.ts';
import { StoreRec } from '../../src/model/stores/StoreRec.ts';
import { single } from '../../src/model/wrapper.ts';
import { LocalLeafletRec } from '../../src/phoneData/leaflets/LocalLeaflet.ts';
import { LocalLeafletGalleryRec } from '../../src/phoneData/leaflets/LocalLeafletGallery.ts';
import { LocalSearchCategoryRec } from '../../src/phoneData/leaflets/LocalSearchCategory.ts';
import { LocalCarouselRec } from '../../src/phoneData/offers/LocalCarousel.ts';
import { LocalCarouselHeaderRec } from '../../src/phoneData/offers/LocalCarouselHeader.ts';
import { LocalJ4yRec } from '../../src/phoneData/offers/LocalJ4y.ts';
import { LocalQormRec } from '../../src/phoneData/offers/LocalQorm.ts';
import { boolean, integer, required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const MainSyncUnitRec = single('MainSyncUnitRec', { Id: required(text()) });
export const SyncUnitRec = single('SyncUnitRec', { Id: required(text()) });
/**
 * Carries just a flag, so it can tell that there are new documents but not which ones.
 */
export const LegalDocumentSyncStructRec = single('LegalDocumentSyncStructRec', { IsNewDocuments: boolean() });

export const SegmentationTypeIdentifierRecord = single('SegmentationTypeIdentifierRecord', {
  SegmentationTypeIdentifier: integer(),
});

/** A difference between two JSON texts. */
export const ReturnRec = record('ReturnRec', { Attribute: text(), Previous: text(), New: text() });

export const CountriesRec = record('CountriesRec', { Code: text(), Name: text() });
/**
 * The country code occurs twice, as Countries.Code and as CountryCode beside it. Nothing here
 * makes them agree.
 */
export const CountriesTextRecord = record('CountriesTextRecord', {
  Countries: CountriesRec,
  CountryCode: text(),
});

/**
 * Holds one store and one opening hours row, so a store with seven such rows takes seven records,
 * with the store repeated in each.
 */
export const StoreStoreOpeningHoursRecord = record('StoreStoreOpeningHoursRecord', {
  Store: StoreRec,
  StoreOpeningHours: StoreOpeningHoursRec,
});

/**
 * Likewise a leaflet with three gallery rows takes three records.
 */
export const LocalLeafletLocalLeafletGalleryRecord = record('LocalLeafletLocalLeafletGalleryRecord', {
  LocalLeaflet: LocalLeafletRec,
  LocalLeafletGallery: LocalLeafletGalleryRec,
});

// What the offer service makes of its data for the phone's tables.
export const SynchronizationJ4uRec = record('SynchronizationJ4uRec', LocalJ4yRec.fields);
/**
 * The fields come from the phone's table, but the name must be new: records.test.ts fails when a
 * copied record keeps the name of its source.
 */
export const SynchronizationQormRec = record('SynchronizationQormRec', LocalQormRec.fields);
export const SynchronizationCarouselRec = record('SynchronizationCarouselRec', LocalCarouselRec.fields);
export const SynchronizationCarouselHeaderRec = record(
  'SynchronizationCarouselHeaderRec',
  LocalCarouselHeaderRec.fields,
);
export const Leaflet_SyncRec = record('Leaflet_SyncRec', LocalLeafletRec.fields);
/**
 * Its source is the gallery table, although the two names have little in common.
 */
export const LeafletVersionImage_SyncRec = record(
  'LeafletVersionImage_SyncRec',
  LocalLeafletGalleryRec.fields,
);
export const SearchCategory_SyncRec = record('SearchCategory_SyncRec', LocalSearchCategoryRec.fields);
