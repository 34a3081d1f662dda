import '../src/theme/theme.css';

import { render } from 'preact';
import { homePageOrder } from '../backend/offers/homePageOrder.ts';
import { saveExampleOffers } from '../device/gallery/saveExampleOffers.ts';
import { Language } from '../src/model/Language.ts';
import { MainScreenOrdering } from '../src/offers/home/MainScreenOrdering.tsx';
import { openSqlDatabase } from '../src/platform/sqlDatabase/openSqlDatabase.ts';
import { openDatabase } from '../src/runtime/database.ts';
import { prepareTables } from '../src/runtime/prepareTables.ts';
import { LocalJ4y } from '../src/store/offers/LocalJ4y.ts';
import { tables } from '../src/store/tables.ts';
import { mainPageOrderText } from '../src/sync/Set_Client_MainPageOrder.ts';
import { longestPause, time } from './measure.ts';

const engine = openSqlDatabase();
await prepareTables(engine, tables);
openDatabase(engine);
await saveExampleOffers(Language.PL);

const place = document.getElementById('app') ?? document.body;
const nextFrame = () => new Promise(requestAnimationFrame);

async function open(isThere: () => boolean): Promise<void> {
  render(<MainScreenOrdering MainScreenOrderJSON={mainPageOrderText(homePageOrder)} />, place);
  while (!isThere()) await nextFrame();
  await nextFrame();
}
async function again(): Promise<void> {
  render(null, place);
  await nextFrame();
}

const firstCard = () => place.querySelector('article h3') !== null;
const everyStrip = () => place.querySelectorAll('.offer-strip:has(article)').length === homePageOrder.length;

/** The longest time between two frames while something is pushed a little with each of them. */
async function slowestFrame(pushed: Element, step: ScrollToOptions): Promise<number> {
  let slowest = 0;
  let last = performance.now();
  for (let frame = 0; frame < 150; frame++) {
    pushed.scrollBy(step);
    await nextFrame();
    slowest = Math.max(slowest, performance.now() - last);
    last = performance.now();
  }
  return slowest;
}

if (location.search) {
  Object.assign(globalThis, {
    openOffers: async () => {
      await open(everyStrip);
      await again();
    },
  });
  await new Promise(() => {});
}

/** In milliseconds; the bench prints them. */
const results: Record<string, number> = {};
results['home offers, until the first card, the first time'] = await time(() => open(firstCard));
await again();
results['home offers, until the first card, later'] = await time(() => open(firstCard));
await again();
results['home offers, until every strip is there'] = await time(() => open(everyStrip));
await again();
results['page held up meanwhile, at most'] = await longestPause(() => open(everyStrip));
results['page held up when a list has changed, at most'] = await longestPause(async () => {
  await LocalJ4y.createOrUpdate({ ...(await LocalJ4y.rows({ limit: 1 }))[0], Name: 'changed' });
  while (!place.textContent?.includes('changed')) await nextFrame();
});
const page = document.scrollingElement ?? place;
results['slowest frame while the page is scrolled'] = await slowestFrame(page, { top: 30 });
page.scrollTo(0, 0);
const strip = place.querySelector('.offer-strip__tiles') ?? place;
results['slowest frame while a strip is pushed'] = await slowestFrame(strip, { left: 60 });
console.log(`${place.querySelectorAll('*').length} elements`);
Object.assign(globalThis, { results });
