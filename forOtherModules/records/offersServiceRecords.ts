/*
 * Declares the record types that carry offer data: main page order, lookup rows, carousels,
 * activated offers and product teasers. Plain objects of fields are built first, and then record()
 * or single() binds them to a name. Several records share one such object, so an edit to
 * activatedOffer, category or the imported listRow reaches the records built from it. Statements
 * run from top to bottom, so a const has to stand above the records that use it.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { MainPageOrderStrRec } from '../../src/model/offers/MainPageOrderStrRec.ts';
import { single } from '../../src/model/wrapper.ts';
import { ActionDetailsRec } from '../../src/offers/details/ActionDetailsRec.ts';
import { SppDetailsRec } from '../../src/offers/details/SppDetailsRec.ts';
import {
  dateTime,
  decimal,
  integer,
  list,
  longInteger,
  required,
  text,
} from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const OfferTypeRec = single('OfferTypeRec', { Id: required(text()) });
export const MainPageOrderElementTypeRec = single('MainPageOrderElementTypeRec', { Id: required(text()) });
/**
 * The spread fields come after Id, so an Id among them would replace the required one given here.
 */
export const MainPageOrderRec = record('MainPageOrderRec', {
  Id: required(longInteger()),
  ...MainPageOrderStrRec.fields,
});

/**
 * Taken out of listRow so that the records below can pick or reorder fields while sharing the same
 * definitions.
 */
const { Id, Label, Order, Is_Active } = listRow;
export const J4uOfferTypeRec = record('J4uOfferTypeRec', { Id, Label, Name: text(), Order, Is_Active });
export const J4uOfferStatusRec = record('J4uOfferStatusRec', listRow);
export const TemplateRec = record('TemplateRec', listRow);
/**
 * Color reuses the field definition of Label under another key, so this record has no Label.
 */
export const TemplateColorRec = record('TemplateColorRec', { Id, Color: Label, Order, Is_Active });
export const StaticContentTypeRec = record('StaticContentTypeRec', listRow);

export const CarouselRec = record('CarouselRec', { Id: longInteger() });
export const CarouselTranslateRec = record('CarouselTranslateRec', {
  Id: required(longInteger()),
  CarouselId: longInteger(),
  LanguageId: integer(),
  LanguageLabel: text(),
  Title: text(),
  SaveForNow: text(),
  SaveForLater: text(),
});
export const Carousel_StrcRec = record('Carousel_StrcRec', {
  Carousel: CarouselRec,
  CarouselTranslate_list: list(CarouselTranslateRec),
});

/**
 * Seven records share these fields. Their names differ because records.test.ts rejects two records
 * with one name.
 */
const activatedOffer = {
  Id: required(longInteger()),
  CustomerGuid: text(),
  ActivatedDate: dateTime(),
  CustomerOfferGuid: text(),
  UserId: integer(),
  OfferType: integer(),
};
export const CustomerActivatedOfferRec = record('CustomerActivatedOfferRec', activatedOffer);
export const CustomerActivatedOffer0Rec = record('CustomerActivatedOffer0Rec', activatedOffer);
export const CustomerActivatedOffer1Rec = record('CustomerActivatedOffer1Rec', activatedOffer);
export const CustomerActivatedOffer2Rec = record('CustomerActivatedOffer2Rec', activatedOffer);
export const CustomerActivatedOffer4Rec = record('CustomerActivatedOffer4Rec', activatedOffer);
export const CustomerActivatedOffer5Rec = record('CustomerActivatedOffer5Rec', activatedOffer);
export const CustomerActivatedOffer6Rec = record('CustomerActivatedOffer6Rec', activatedOffer);

export const QorProductRec = record('QorProductRec', {
  Header1: text(),
  Header2: text(),
  ReguralPrice: decimal(),
  PromotionPrice: decimal(),
  Url: text(),
  Unit: text(),
});

const category = {
  BackgroundColor: text(),
  Label: text(),
  TextColor: text(),
  SearchCategoryId: longInteger(),
  Order: integer(),
};
/**
 * The name spells the field types in order: three texts, a long integer and an integer. Reordering
 * category would make it untrue.
 */
export const TextTextTextLongIntegerIntegerRecord = record('TextTextTextLongIntegerIntegerRecord', category);
export const TextTextTextLongIntegerIntegerLocalSearchCategoryIdentifierRecord = record(
  'TextTextTextLongIntegerIntegerLocalSearchCategoryIdentifierRecord',
  { ...category, Id: longInteger() },
);

// Earlier forms, which are retired.
export const SppDetails_DEPRECATEDRec = record('SppDetails_DEPRECATEDRec', SppDetailsRec.fields);
/**
 * Takes its fields from the current record, so a field added to ActionDetailsRec turns up here
 * too.
 */
export const ActionDetails_DEPRECATEDRec = record('ActionDetails_DEPRECATEDRec', ActionDetailsRec.fields);
