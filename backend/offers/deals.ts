import type { Language } from '../../src/model/configuration/Language.ts';
import { PriceTagType } from '../../src/model/offers/PriceTagType.ts';
import { type Both, inLanguage } from '../inLanguage.ts';

export interface Deal {
  tag: number;
  /** The price in percent of the regular one. */
  percent: number;
  above: Both;
  /** "#" stands for the percent that one saves. */
  below: Both;
  /** The condition for the price in one line, for the price check. */
  condition?: Both;
}

const nothing: Both = ['', ''];
const cheaper: Both = ['Taniej o #%', 'Save #%'];

const direct = (percent: number): Deal => ({
  tag: PriceTagType.directPromoPriceTag,
  percent,
  above: nothing,
  below: cheaper,
});

/** The deals on food. Together they show every kind of price tag. */
export const deals: readonly Deal[] = [
  direct(70),
  {
    tag: PriceTagType.additionalConditionPriceTag,
    percent: 75,
    above: ['Przy zakupie 2', 'When you buy 2'],
    below: ['Cena za sztukę', 'Price each'],
    condition: ['Cena za sztukę przy zakupie 2', 'Price each when you buy 2'],
  },
  direct(80),
  { tag: PriceTagType.regularPriceTag, percent: 100, above: nothing, below: ['Niska cena', 'Low price'] },
  direct(60),
  {
    tag: PriceTagType.comboInoutPriceTag,
    percent: 67,
    above: ['2 + 1 gratis', '3 for 2'],
    below: ['Przy zakupie 3', 'When you buy 3'],
    condition: ['Cena za sztukę przy zakupie 3', 'Price each when you buy 3'],
  },
  direct(75),
  {
    tag: PriceTagType.comboPriceTag,
    percent: 50,
    above: ['Drugi produkt', 'Second item'],
    below: ['50% taniej', 'Half price'],
    condition: ['Drugi produkt 50% taniej', 'Second item half price'],
  },
  direct(85),
];

export const nonFoodDeal: Deal = {
  tag: PriceTagType.nonFoodPriceTag,
  percent: 72,
  above: ['Hit cenowy', 'Great price'],
  below: cheaper,
};

/** A kind of price tag that this version of the app does not know. */
export const dealOfTheFuture: Deal = {
  tag: 99,
  percent: 65,
  above: ['Tylko w aplikacji', 'Only in the app'],
  below: cheaper,
};

/** Prices end with a nine; the regular price stays what it is. */
export const dealPrice = ({ percent }: Deal, regular: number): number =>
  percent === 100 ? regular : Math.max(9, Math.round((regular * percent) / 1000) * 10 - 1);

/** The line below the price. */
export function lineBelow(deal: Deal, regular: number, language: Language): string {
  const saved = Math.round(100 - (dealPrice(deal, regular) / regular) * 100);
  return inLanguage(language, deal.below).replace('#', String(saved));
}
