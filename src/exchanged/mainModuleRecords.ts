import { listRow } from '../model/commonRecords.ts';
import { binary, boolean, integer, longInteger, named, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

// Records of the main module that the back end declares too. The app never builds or reads one.

export const HomeSectionRec = record('HomeSectionRec', { Id: integer() });
export const OfferTypePageRec = record('OfferTypePageRec', { Id: text() });
export const CustomerCardVariantRec = record('CustomerCardVariantRec', { Key: text() });
export const ScreenNameRec = record('ScreenNameRec', { Key: text() });
export const Firebase_PerfLogTypeRec = record('Firebase_PerfLogTypeRec', {
  Key: text(),
  Is_Active: boolean(),
});
export const Entity1Rec = record('Entity1Rec', listRow);

/** What tells an offer, whatever list it stands in. */
export const OfferHeaderRec = record('OfferHeaderRec', {
  QormId: longInteger(),
  CycleId: longInteger(),
  ActionId: named('actionId', longInteger()),
  SppId: named('sppId', longInteger()),
  Order: integer(),
  IsKipplets: boolean(),
  IsRegular: boolean(),
  IsNaStart: boolean(),
  ShowSpecial: boolean(),
  OfferExtId: text(),
});

export const ImageListRec = record('ImageListRec', { ImageURL: text(), ThumbnailURL: text() });
export const ImageListBinayRec = record('ImageListBinayRec', { ImageURL: binary() });
