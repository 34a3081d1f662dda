import type { OfferTypePage } from '../model/offers/OfferTypePage.ts';
import { ownText } from '../runtime/navigation/ownText.ts';
import { screen } from '../runtime/navigation/screen.ts';
import { boolean, type Field, integer, longInteger, text } from '../runtime/values/fields.ts';

const flow = 'Product';

const offerPlace = {
  /** The list that the offer is read from. */
  Type: text<OfferTypePage | ''>(),
  IsOpenFromHome: boolean(),
};

/** One product at a promotion price. */
export const SppPage = screen('SppPage', { flow, inputs: { SppId: longInteger(), ...offerPlace } });

/** A promotion with its own picture. */
export const ActionPage = screen('ActionPage', { flow, inputs: { ActionId: longInteger(), ...offerPlace } });

/** Links of the chain's other clients name the customer's store and the number of unread messages. Nothing here reads them. */
const visit = { StoreId: longInteger(), NotificationsCount: integer() };

export const ProductListMayInterestYou = screen('ProductListMayInterestYou', { flow });

/** The customer's personal offers. */
export const Vidi4ZozProductList = screen('Vidi4ZozProductList', { flow, inputs: visit });

export const CarouselList = screen('CarouselList', {
  flow,
  inputs: { ...visit, CarouselId: longInteger(), Title: ownText() },
});

/** Reads the code of a product on the shelf. */
export const ScanScreen = screen('ScanScreen', { flow });

/** Nothing but digits: the page shows it, and anybody can write a link to it. */
const productCode: Field<string> = {
  ...text(),
  parse: (code) => (/^\d*$/.test(String(code)) ? String(code) : undefined),
};

/** What a product costs in a store, what it is, and where it can be had. */
export const ScanProduct = screen('ScanProduct', {
  flow,
  inputs: {
    /** Empty when it is still to be typed. */
    ScanedCode: productCode,
    /** The code is being typed. */
    TypeEan: boolean(),
    /** Empty for the customer's own store, or without one for the nearest. */
    StoreCode: text(),
    /** The shopper is in that store. */
    IsInStore: boolean(),
  },
});

/** The shake game; a cycle of personal offers may have two. */
export const ShakeIt = screen('ShakeIt', { flow, inputs: { IsJolterama2: boolean() } });

/** Shows the offer that a shake game gave. */
export const KippletsSuccess = screen('KippletsSuccess', {
  flow,
  inputs: { OfferExtId: text(), IsJolterama2nd: boolean() },
});
