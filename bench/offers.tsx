/*
 * Measures how soon the offers of the home page appear and how smoothly they move, with the app's
 * own component over a database of example offers. The tables have to be ready and the offers
 * saved before the first rendering. The measurements run one after another on the same page, and
 * each finds what the one before has left: the first opening must come first, and the scrolling
 * needs the lists that the reopening has put there.
 */
import '../src/theme/theme.css';

import { render } from 'preact';
import { homePageOrder } from '../backend/offers/homePageOrder.ts';
import { saveExampleOffers } from '../device/gallery/saveExampleOffers.ts';
import { Language } from '../src/model/configuration/Language.ts';
import { MainScreenOrdering } from '../src/offers/onHome/MainScreenOrdering.tsx';
import { tables } from '../src/phoneData/tables.ts';
import { openSqlDatabase } from '../src/platform/sqlDatabase/openSqlDatabase.ts';
import { openDatabase } from '../src/runtime/database/database.ts';
import { prepareTables } from '../src/runtime/database/prepareTables.ts';
import { mainPageOrderText } from '../src/sync/rows/Set_Client_MainPageOrder.ts';
import { longestPause, time } from './measure.ts';

const engine = openSqlDatabase();
await prepareTables(engine, tables);
openDatabase(engine);
await saveExampleOffers(Language.PL);

const place = document.getElementById('app') ?? document.body;
const nextFrame = () => new Promise(requestAnimationFrame);

/**
 * Looks once a frame whether enough elements match, and waits for as long as they do not. The
 * additional frame at the end gives the browser time to paint them, so that it counts too.
 */
async function open(cards: string, count: number): Promise<void> {
  render(<MainScreenOrdering MainScreenOrderJSON={mainPageOrderText(homePageOrder)} />, place);
  while (place.querySelectorAll(cards).length < count) await nextFrame();
  await nextFrame();
}

/**
 * Rendering null takes the old page away. Without it, the cards still standing there would satisfy
 * the count at once, and the time would mean nothing.
 */
async function reopen(cards: string, count: number): Promise<void> {
  render(null, place);
  await nextFrame();
  await open(cards, count);
}

const anyCard = 'article';
/**
 * A strip counts only when it holds a card, so waiting for all strips means waiting for their
 * offers.
 */
const strips = '.offer-strip:has(article)';

/** The longest time between two frames while something is pushed a little with each of them. */
async function slowestFrame(pushed: Element, step: ScrollToOptions): Promise<number> {
  let slowest = 0;
  let last = performance.now();
  // With a step of 30 pixels, 150 frames push the page 4,500 pixels at most, less if it ends
  // sooner.
  for (let frame = 0; frame < 150; frame++) {
    pushed.scrollBy(step);
    await nextFrame();
    slowest = Math.max(slowest, performance.now() - last);
    last = performance.now();
  }
  return slowest;
}

/** In milliseconds; the bench prints them. */
const results = {
  'home offers, first opening, until a card is there': await time(() => open(anyCard, 1)),
  'home offers, later, until a card is there': await time(() => reopen(anyCard, 1)),
  'home offers, later, until every list is there': await time(() => reopen(strips, homePageOrder.length)),
  'page held up meanwhile, at most': await longestPause(() => reopen(strips, homePageOrder.length)),
  'slowest frame while the page is scrolled': await slowestFrame(document.documentElement, { top: 30 }),
  'slowest frame while a list is pushed': await slowestFrame(
    place.querySelector('.offer-strip:last-child .offer-strip-tiles') ?? place,
    { left: 60 },
  ),
};
Object.assign(globalThis, { results });
