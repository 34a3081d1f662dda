import type { Banner } from '../pictures/banner.ts';
import { cake } from '../pictures/drawings/bakery.ts';
import { strawberry } from '../pictures/drawings/fruit.ts';
import { dishes, mug, pan, plant } from '../pictures/drawings/household.ts';
import { steak } from '../pictures/drawings/meat.ts';
import { leaves, pasta } from '../pictures/drawings/motifs.ts';
import { bag } from '../pictures/drawings/packs.ts';
import { card, gift, phone, store } from '../pictures/drawings/places.ts';
import { carrots, tomato } from '../pictures/drawings/vegetables.ts';

/** Pictures of messages that are about no promotion. */
export const news = {
  newStore: {
    headline: ['Nowy sklep w okolicy', 'A new store near you'],
    colours: ['#0f5a70', '#3f9fa0'],
    shows: [store],
  },
  cardNews: {
    headline: ['Twoja karta w telefonie', 'Your card in your phone'],
    colours: ['#2b2f3a', '#6a5a8a'],
    shows: [phone, card],
  },
  thanks: {
    headline: ['Dziękujemy!', 'Thank you!'],
    colours: ['#8f0f1a', '#e0484a'],
    shows: [gift, cake(), plant()],
  },
  tableware: {
    headline: ['Naczynia za 1 zł', 'Tableware for PLN 1'],
    below: ['i 20 naklejek', 'and 20 stickers'],
    colours: ['#0f5a80', '#4fb4c4'],
    shows: [dishes, mug('#f2b81f'), pan],
  },
  recipe: {
    headline: ['Przepis tygodnia', 'Recipe of the week'],
    colours: ['#2f6a3a', '#8fae3a'],
    shows: [steak, tomato, carrots],
  },
  cheesecake: {
    headline: ['Sernik na zimno', 'Cold cheesecake'],
    colours: ['#a8466a', '#f0a0a8'],
    shows: [cake(), strawberry, leaves],
  },
  pasta: {
    headline: ['Makaron z pomidorami', 'Pasta with tomatoes'],
    colours: ['#b4470f', '#f2b04a'],
    shows: [bag('#2f5f9e', { shows: pasta }), tomato, leaves],
  },
  planet: {
    headline: ['Mniej plastiku', 'Less plastic'],
    colours: ['#1f6a4f', '#5fae7a'],
    shows: [tomato, carrots, leaves],
  },
} satisfies Record<string, Banner>;
