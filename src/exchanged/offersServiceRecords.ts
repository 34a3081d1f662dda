/*
 * Declares the shapes of offer data: the order of main page elements, carousels with their
 * translations, activated offers and the product dictionary. The plain lists share the fields of
 * listRow, and some add or rename one. Larger records are put together by spreading or nesting
 * smaller ones, so a changed field shows up wherever its source is used.
 */
import { listRow } from '../model/commonRecords.ts';
import { MainPageOrderStrRec } from '../model/offers/MainPageOrderStrRec.ts';
import { boolean, dateTime, integer, list, longInteger, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

// What the back office keeps about offers, and the rows of its fixed lists. The app never builds or reads one.

export const MainPageOrderElementTypeRec = record('MainPageOrderElementTypeRec', { Id: text() });

/**
 * Takes over the fields of MainPageOrderStrRec and puts an Id with them. A field added there
 * appears here too.
 */
export const MainPageOrderRec = record('MainPageOrderRec', {
  Id: longInteger(),
  ...MainPageOrderStrRec.fields,
});

/**
 * Has a Name of its own beside the shared row fields.
 */
export const J4uOfferTypeRec = record('J4uOfferTypeRec', { ...listRow, Name: text() });
export const J4uOfferStatusRec = record('J4uOfferStatusRec', listRow);
export const TemplateRec = record('TemplateRec', listRow);
export const StaticContentTypeRec = record('StaticContentTypeRec', listRow);
export const LeafletVersionTypeRec = record('LeafletVersionTypeRec', listRow);

/**
 * Label is taken out of the shared row and put back as Color with the same field definition. A row
 * here therefore has Color and no Label, while its other fields follow listRow.
 */
const { Label, ...unlabelledRow } = listRow;
export const TemplateColorRec = record('TemplateColorRec', { ...unlabelledRow, Color: Label });

export const CarouselRec = record('CarouselRec', { Id: longInteger() });

/**
 * The texts of one carousel in one language. CarouselId has the type of CarouselRec's Id, and
 * LanguageId tells the translations of one carousel apart.
 */
export const CarouselTranslateRec = record('CarouselTranslateRec', {
  Id: longInteger(),
  CarouselId: longInteger(),
  LanguageId: integer(),
  LanguageLabel: text(),
  Title: text(),
  SaveForNow: text(),
  SaveForLater: text(),
});

/**
 * A carousel nested with a list of translations, so that several languages travel with it.
 */
export const Carousel_StrcRec = record('Carousel_StrcRec', {
  Carousel: CarouselRec,
  CarouselTranslate_list: list(CarouselTranslateRec),
});

/**
 * One set of fields for the seven records below, which differ in name only. A change here reaches
 * them all; a field meant for one of them has to be spread into that one.
 */
const activatedOffer = {
  Id: longInteger(),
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

/** An entry of the product dictionary. */
export const DomainDictionaryRec = record('DomainDictionaryRec', {
  Id: longInteger(),
  TypeId: integer(),
  Code: text(),
  BackgroundColor: text(),
  TextColor: text(),
  SearchCategoryId: longInteger(),
  ParentTypeId: integer(),
  ParentCode: text(),
  Label_SAP: text(),
  Label_Custom: text(),
  UseCustomLabel: boolean(),
  UpdatedOn: dateTime(),
  UpdatedBy: integer(),
  SAPSyncedOn: dateTime(),
  IsDeactivated: boolean(),
  Order: integer(),
});
export const DomainDictionaryTypeRec = record('DomainDictionaryTypeRec', listRow);
