import type { Language } from '../../src/model/configuration/Language.ts';
import { LocalJ4yRec } from '../../src/phoneData/offers/LocalJ4y.ts';
import { addSeconds, toDateTime } from '../../src/runtime/values/dateTime.ts';
import { thisWeek, today, turnOf } from '../calendar.ts';
import { forSale } from '../products/products.ts';
import { remembered } from '../remembered.ts';
import { deals } from './deals.ts';
import { productOffer } from './productOffer.ts';
import { promotionOffer } from './promotionOffer.ts';
import { promotionNames } from './promotions.ts';

/** The second shake game opens so many seconds after each full hour. */
const secondsToSecondGame = 20 * 60;

const pick = <T>(list: readonly T[], at: number): T => list[at % list.length] as T;

/**
 * One of the customer's offers. After a week its place is filled with another. With other factors, the same promotion or
 * product may come twice.
 */
function ownOffer(place: number, customerId: number, language: Language): LocalJ4yRec {
  const { turn, ...period } = turnOf(place, 7);
  const Id = turn * 100 + place + 1;
  const own = { Id, CycleId: thisWeek(), OfferIdExt: `J4U-${customerId}-${Id}` };
  if (place % 6 === 5)
    return LocalJ4yRec({
      ...promotionOffer(pick(promotionNames, customerId + turn * 2 + place), period, language),
      ...own,
      ActionId: Id,
    });
  const product = pick(forSale, customerId * 31 + turn * 17 + place * 5);
  return LocalJ4yRec({
    ...productOffer(product, period, language),
    ...own,
    SppId: Id,
  });
}

/** An offer that changes every hour, so that a refresh has something new to show. */
function offerOfTheHour(customerId: number, language: Language): LocalJ4yRec {
  const hours = today() * 24 + new Date().getHours();
  const Id = hours * 100;
  const product = pick(forSale, customerId + hours * 7);
  const offer = productOffer(product, { start: today(), end: today() }, language, pick(deals, 4));
  return LocalJ4yRec({
    ...offer,
    Id,
    SppId: Id,
    CycleId: thisWeek(),
    OfferIdExt: `J4U-${customerId}-${Id}`,
    IsNovelty: true,
  });
}

const revealed = remembered<string[]>('revealedOffers', () => []);
/** The key of a revealed offer. The same offer may be hidden again in another cycle. */
const inItsCycle = ({ CycleId, OfferIdExt }: LocalJ4yRec) => `${CycleId}/${OfferIdExt}`;

/** Notes that a game has revealed the offer. */
export const reveal = (offer: LocalJ4yRec) => revealed.value.push(inItsCycle(offer));

/** The offers behind the two shake games. The second game opens some time after the hour. */
function gameOffers(customerId: number, language: Language): LocalJ4yRec[] {
  const fullHour = new Date();
  fullHour.setMinutes(0, 0, 0);
  const wait = {
    S2LocalTime: toDateTime(fullHour),
    S2TimerSeconds: secondsToSecondGame,
    S2ShowTimer: addSeconds(toDateTime(fullHour), secondsToSecondGame) > toDateTime(new Date()),
  };
  return [40, 41].map((place) => {
    const offer = ownOffer(place, customerId, language);
    const IsKipplets = !revealed.value.includes(inItsCycle(offer));
    return { ...offer, IsKipplets, ...(place === 41 ? wait : {}) };
  });
}

/** The customer's personal offers: so many of the week, the two of the games and the one of the hour. */
export const personalOffers = (customerId: number, count: number, language: Language): LocalJ4yRec[] => [
  ...gameOffers(customerId, language),
  offerOfTheHour(customerId, language),
  ...Array.from({ length: count }, (_, place) => ownOffer(place, customerId, language)),
];
