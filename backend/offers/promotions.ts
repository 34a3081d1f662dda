/*
 * Holds the promotions that cover more than one product, with their banner, texts, discount label
 * and, for sets, their prices. promotionOffer looks an entry up by name and turns it into the
 * columns of an offer, while carousels refer to entries by the same names. The lists of personal
 * and general offers choose from promotionNames by a computed index. Adding an entry therefore
 * makes it appear in those lists by itself, and also changes which promotion falls on which place.
 */
import { Template } from '../../src/model/offers/Template.ts';
import type { Both } from '../inLanguage.ts';
import type { Banner } from '../pictures/banner.ts';
import { croissant, doughnut, loaf } from '../pictures/drawings/bakery.ts';
import { butter } from '../pictures/drawings/dairy.ts';
import { apple, citrus, grapes, strawberry } from '../pictures/drawings/fruit.ts';
import { mug, plant, towels } from '../pictures/drawings/household.ts';
import { salmon, sausages, steak } from '../pictures/drawings/meat.ts';
import { baby, bubbles, cow, crisps, drop, paw } from '../pictures/drawings/motifs.ts';
import { bag, bottle, can, cup, flask, packet } from '../pictures/drawings/packs.ts';
import { gift, grill } from '../pictures/drawings/places.ts';
import { broccoli, carrots, pepper, tomato } from '../pictures/drawings/vegetables.ts';
import type { CategoryName } from '../products/categories.ts';

/**
 * The banner's fields serve the offer as well: the headline becomes both its name and its main
 * text, the first colour its background and the second the background of the day counter.
 */
export interface Promotion extends Banner {
  /**
   * Decides the offer's SearchCategoryId, which is looked up in the categories by this key.
   */
  category: CategoryName;
  /**
   * Polish first, then English, like the other texts in two languages.
   */
  description: Both;
  /**
   * Sent as it stands in both languages, so it is not a pair. A plus sign in it has an effect: '2
   * + 1' sets MixFreely on the offer. Nothing derives the label from the prices, so the two must
   * be changed together: 799 instead of 1248 saves 36 percent, hence '-36%' for coffeeBreak.
   */
  discount: string;
  /**
   * The three sets with a price use the hybrid template and the others use the image one. The
   * types do not enforce this pairing, so a new entry has to keep it by hand.
   */
  template: Template;
  /** In grosze, where the promotion has one price. */
  price?: number;
  /**
   * What the set costs without the promotion, also in grosze: 1248 becomes 12.48. The entries give
   * it together with price or not at all; when it is left out, the offer carries 0.
   */
  regular?: number;
}

/** Promotions of more than one product. Each has a picture of its own. */
export const promotions = {
  yoghurts: {
    category: 'dairy',
    headline: ['Drugi jogurt 50% taniej', 'Second yoghurt half price'],
    colours: ['#7a4fa0', '#e0608a'],
    shows: [
      cup('#f08fae', { shows: strawberry }),
      cup('#5aa9dd', { shows: cow }),
      cup('#f9b070', { shows: citrus() }),
    ],
    description: [
      'Kup dwa jogurty tej samej marki, a za drugi zapłacisz połowę ceny.',
      'Buy two yoghurts of the same brand and get the second half price.',
    ],
    discount: '-50%',
    template: Template.image,
  },
  barbecue: {
    category: 'meat',
    headline: ['Wszystko na grill', 'Everything for the barbecue'],
    below: ['do 30% taniej', 'up to 30% off'],
    colours: ['#2f6f4f', '#7fae3a'],
    shows: [grill, sausages, steak],
    description: [
      'Kiełbasy, karkówka i dodatki w niższych cenach przez cały weekend.',
      'Sausages, pork neck and sides at lower prices all weekend.',
    ],
    discount: '-30%',
    template: Template.image,
  },
  vegetables: {
    category: 'produce',
    headline: ['Warzywa 3 za 2', 'Vegetables: 3 for 2'],
    colours: ['#2f7d3f', '#8fb83a'],
    shows: [tomato, broccoli, pepper('#f6b81f')],
    description: [
      'Przy zakupie trzech warzyw najtańsze otrzymasz gratis.',
      'Take three vegetables, and the cheapest is free.',
    ],
    discount: '2 + 1',
    template: Template.image,
  },
  coffeeBreak: {
    category: 'bakery',
    headline: ['Kawa i croissant', 'Coffee and croissant'],
    colours: ['#5a3820', '#b8804a'],
    shows: [croissant, mug()],
    description: [
      'Zestaw na dobry początek dnia: kawa na wynos i croissant maślany.',
      'A set for a good morning: a coffee to go and a butter croissant.',
    ],
    discount: '-36%',
    template: Template.hybrid,
    price: 799,
    regular: 1248,
  },
  cleaningWeek: {
    category: 'home',
    headline: ['Tydzień porządków', 'Cleaning week'],
    below: ['przy zakupach za 40 zł', 'when you spend PLN 40'],
    colours: ['#1f6fb2', '#5ab4e0'],
    shows: [flask('#7cc043', { shows: bubbles }), towels(), packet('#2f6fc4', { shows: bubbles })],
    description: [
      'Wydaj 40 zł na środki czystości i odbierz rabat 10 zł.',
      'Spend PLN 40 on cleaning products and get PLN 10 off.',
    ],
    discount: '-10 zł',
    template: Template.image,
  },
  snacks: {
    category: 'sweets',
    headline: ['Wieczór filmowy', 'Film night'],
    below: ['chipsy i napój w zestawie', 'crisps and a drink as a set'],
    colours: ['#2b2b5a', '#8a2f6b'],
    shows: [bag('#d8342c', { shows: crisps }), can('#7a1f2b', { shows: drop() })],
    description: [
      'Dowolne chipsy i napój w puszce w jednej cenie.',
      'Any crisps and a canned drink for one price.',
    ],
    discount: '-14%',
    template: Template.hybrid,
    price: 899,
    regular: 1048,
  },
  pets: {
    category: 'family',
    headline: ['Dzień pupila', 'Pet day'],
    colours: ['#0f6a80', '#4fb0a5'],
    shows: [bag('#b5482f', { shows: paw }), packet('#e07a8a', { shows: paw })],
    description: ['Na wszystkie karmy dla psów i kotów 20% taniej.', 'All dog and cat food at 20% off.'],
    discount: '-20%',
    template: Template.image,
  },
  fish: {
    category: 'fish',
    headline: ['Piątek z rybą', 'Fish Friday'],
    colours: ['#123f6a', '#2f9ec4'],
    shows: [salmon, citrus('#f7d02c', '#ffe768')],
    description: [
      'Świeże ryby z lady w każdy piątek 25% taniej.',
      'Fresh fish from the counter at 25% off every Friday.',
    ],
    discount: '-25%',
    template: Template.image,
  },
  bread: {
    category: 'bakery',
    headline: ['Chleb i masło', 'Bread and butter'],
    colours: ['#8a4f1e', '#d99a4b'],
    shows: [loaf(), butter],
    description: [
      'Chleb wiejski i masło ekstra taniej, gdy kupisz je razem.',
      'Country bread and extra butter cost less together.',
    ],
    discount: '-24%',
    template: Template.hybrid,
    price: 1099,
    regular: 1448,
  },
  babies: {
    category: 'family',
    headline: ['Klub malucha', 'Baby club'],
    below: ['tylko z kartą', 'only with your card'],
    colours: ['#3f77b8', '#8fc0ea'],
    shows: [bag('#7cc0ea', { shows: baby }), packet('#9ad0c0', { shows: baby })],
    description: ['Druga paczka pieluch 40% taniej.', 'The second pack of nappies at 40% off.'],
    discount: '-40%',
    template: Template.image,
  },
  juices: {
    category: 'drinks',
    headline: ['Witaminy na co dzień', 'Vitamins every day'],
    colours: ['#b4470f', '#f2a02c'],
    shows: [bottle('#f07f1f', { second: '#3f8f3c', shows: carrots }), apple(), citrus()],
    description: ['Wszystkie soki 100% w cenie 2 za 12 zł.', 'Any two 100% juices for PLN 12.'],
    discount: '2 za 12',
    template: Template.image,
  },
  flowers: {
    category: 'home',
    headline: ['Kwiaty do domu', 'Flowers for your home'],
    colours: ['#2d7d6e', '#9ac06a'],
    shows: [plant(), plant('#f2b81f')],
    description: ['Rośliny doniczkowe od 9,99 zł.', 'Potted plants from PLN 9.99.'],
    discount: '-33%',
    template: Template.image,
  },
  birthday: {
    category: 'sweets',
    headline: ['Prezent od nas', 'A gift from us'],
    below: ['10 zł na zakupy', 'PLN 10 off your shopping'],
    colours: ['#a30f1a', '#f0485a'],
    shows: [gift, grapes(), doughnut('#6a3b20')],
    description: [
      'Dziękujemy, że jesteś z nami. Odbierz rabat 10 zł przy zakupach za 60 zł.',
      'Thank you for being with us. Take PLN 10 off when you spend PLN 60.',
    ],
    discount: '-10 zł',
    template: Template.image,
  },
} satisfies Record<string, Promotion>;

/**
 * The exact keys survive because the table is checked with "satisfies". Annotating it as a Record
 * would widen this type to string, and misspelt names in the carousels would then pass the type
 * check.
 */
export type PromotionName = keyof typeof promotions;
/**
 * Object.keys returns plain strings, hence the cast, and keeps the order in which the entries are
 * written. That order matters, as offers are picked by position: in the general list, turn 4 at
 * place 10 gives 14 % 13 = 1, which is barbecue. Moving, adding or removing an entry changes the
 * promotion behind ids that phones may already have.
 */
export const promotionNames = Object.keys(promotions) as PromotionName[];
