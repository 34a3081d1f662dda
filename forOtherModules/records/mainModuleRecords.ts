/*
 * Declares assorted record types for the main module: keys of small dictionaries, offer headers,
 * images, and structures that join records kept on the phone. The joined structures hold their
 * parts under separate keys, and the carousel pairs one header with a list of items. Names made of
 * type names, such as TextText, tell the kinds of the fields but not their meaning, which is found
 * in the keys.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { TutorialLanguageRec, TutorialRec } from '../../src/model/configuration/tutorialRecords.ts';
import { single } from '../../src/model/wrapper.ts';
import { LocalLeafletGalleryRec } from '../../src/phoneData/leaflets/LocalLeafletGallery.ts';
import { LocalLeafletOffersRec } from '../../src/phoneData/leaflets/LocalLeafletOffers.ts';
import { LocalSearchCategoryRec } from '../../src/phoneData/leaflets/LocalSearchCategory.ts';
import { LocalCarouselRec } from '../../src/phoneData/offers/LocalCarousel.ts';
import { LocalCarouselHeaderRec } from '../../src/phoneData/offers/LocalCarouselHeader.ts';
import {
  binary,
  boolean,
  integer,
  list,
  longInteger,
  named,
  required,
  text,
} from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

/**
 * Id is an integer here but text in OfferTypePageRec below, so the two kinds of key are not
 * interchangeable.
 */
export const HomeSectionRec = single('HomeSectionRec', { Id: required(integer()) });
export const OfferTypePageRec = single('OfferTypePageRec', { Id: required(text()) });
export const CustomerCardVariantRec = single('CustomerCardVariantRec', { Key: required(text()) });
export const ScreenNameRec = single('ScreenNameRec', { Key: required(text()) });
export const Firebase_PerfLogTypeRec = record('Firebase_PerfLogTypeRec', {
  Key: required(text()),
  Is_Active: required(boolean()),
});
export const Entity1Rec = record('Entity1Rec', listRow);

/**
 * Code uses ActionId and SppId, while named gives the fields the names actionId and sppId with a
 * small first letter. The other fields go by their property names.
 */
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
/**
 * ImageURL holds binary data here, although the field of the same name in ImageListRec is text.
 */
export const ImageListBinayRec = single('ImageListBinayRec', { ImageURL: binary() });

export const TextList = list(text());

export const LongIntegerRecord = single('LongIntegerRecord', { Count: longInteger() });

/**
 * The first two words of the name stand for BackgroundColor and Label, both text, and LongInteger
 * for SearchCategoryId.
 */
export const TextTextLongIntegerRecord = record('TextTextLongIntegerRecord', {
  BackgroundColor: text(),
  Label: text(),
  SearchCategoryId: longInteger(),
});

export const LocalLeafletOffersLocalSearchCategoryRecord = record(
  'LocalLeafletOffersLocalSearchCategoryRecord',
  { LocalLeafletOffers: LocalLeafletOffersRec, LocalSearchCategory: LocalSearchCategoryRec },
);

/**
 * Carries both images twice over, as an external address and as binary data, next to the gallery
 * record itself.
 */
export const TextTextBinaryDataBinaryDataLocalLeafletGalleryRecord = record(
  'TextTextBinaryDataBinaryDataLocalLeafletGalleryRecord',
  {
    MainExtUrl: text(),
    ThumbExtUrl: text(),
    MainImg: binary(),
    ThumbImg: binary(),
    LocalLeafletGallery: LocalLeafletGalleryRec,
  },
);

export const TutorialLanguageTutorialRecord = record('TutorialLanguageTutorialRecord', {
  TutorialLanguage: TutorialLanguageRec,
  Tutorial: TutorialRec,
});

/** A carousel as it is shown: its header and its items. */
export const CarouselSrtRec = record('CarouselSrtRec', {
  LocalCarouselHeader: LocalCarouselHeaderRec,
  LocalCarousel: list(LocalCarouselRec),
});
