/*
 * Holds the six carousels as plain data, each combining the look of a banner (headline, colours,
 * drawings) with the shelves it draws on and one promotion. Entries are keyed by name, and the
 * check at the end tests each against the interface while keeping the exact keys. Some drawings
 * are ready values and others are functions that must be called, so croissant stands bare where
 * mug() has brackets. homePageOrder has sections for carousels 1 to 6, which matches the number of
 * entries here.
 */
import type { Banner } from '../pictures/banner.ts';
import { cake, croissant } from '../pictures/drawings/bakery.ts';
import { eggs } from '../pictures/drawings/dairy.ts';
import { citrus, grapes, watermelon } from '../pictures/drawings/fruit.ts';
import { blocks, bowl, mug, plant, sponges } from '../pictures/drawings/household.ts';
import { sausages, steak } from '../pictures/drawings/meat.ts';
import { bubbles, cocoa, paw, snowflake } from '../pictures/drawings/motifs.ts';
import { bag, bar, flask, tub } from '../pictures/drawings/packs.ts';
import { grill } from '../pictures/drawings/places.ts';
import type { ShelfName } from '../products/shelves.ts';
import type { PromotionName } from './promotions.ts';

export interface Carousel extends Banner {
  /**
   * One shelf is enough, as in the market carousel; the family carousel has three. A name that is
   * no shelf fails the type check.
   */
  shelves: readonly ShelfName[];
  /**
   * A key of the promotions table, so renaming a promotion there fails the type check here until
   * this follows.
   */
  promotion: PromotionName;
  /** Opens when the first picture is tapped. */
  opens?: string;
}

/** The carousels of the home screen, in their order. */
export const carousels = {
  breakfast: {
    headline: ['Śniadanie mistrzów', 'A champion’s breakfast'],
    colours: ['#b4690f', '#f0b040'],
    shows: [mug(), croissant, eggs],
    shelves: ['bread', 'eggs', 'coffee'],
    promotion: 'coffeeBreak',
  },
  market: {
    headline: ['Prosto z rynku', 'Fresh from the market'],
    below: ['owoce i warzywa', 'fruit and vegetables'],
    colours: ['#2f7d3f', '#9ac03a'],
    shows: [watermelon, grapes(), citrus()],
    shelves: ['fruit'],
    promotion: 'vegetables',
  },
  grill: {
    headline: ['Czas na grill', 'Time for a barbecue'],
    colours: ['#7a1f1a', '#d8622c'],
    shows: [grill, steak, sausages],
    shelves: ['meat', 'coldCuts'],
    promotion: 'barbecue',
    opens: 'https://zivmora.example/przepisy/grill',
  },
  sweetMoment: {
    headline: ['Słodka chwila', 'A sweet moment'],
    colours: ['#6a1f5a', '#e0608a'],
    shows: [
      tub('#7cc0ea', { shows: snowflake }),
      bar('#5b3a8e', { shows: cocoa }),
      cake('#6a3b20', '#f3d9bd'),
    ],
    shelves: ['sweets', 'cakes'],
    promotion: 'snacks',
  },
  cleanHome: {
    headline: ['Czysty dom', 'A clean home'],
    colours: ['#0f5a80', '#4fb4c4'],
    shows: [flask('#7cc043', { shows: bubbles }), sponges, plant()],
    shelves: ['cleaning', 'home'],
    promotion: 'cleaningWeek',
  },
  family: {
    headline: ['Dla malucha i pupila', 'For babies and pets'],
    colours: ['#2d5f9a', '#7fc0d8'],
    shows: [bag('#b5482f', { shows: paw }), blocks, bowl],
    shelves: ['family', 'pets', 'care'],
    promotion: 'babies',
  },
} satisfies Record<string, Carousel>;
