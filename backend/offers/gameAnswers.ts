/*
 * Answers the shake games by looking for an offer in the customer's list that is still hidden, and
 * marks it as revealed. Once a game's offer is revealed, another shake finds none and reports
 * NoOffersToReveal.
 */
import { J4uOfferType } from '../../src/model/offers/J4uOfferType.ts';
import { ActivateKipplets_New } from '../../src/offers/shakeGame/ActivateKipplets_New.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import { membershipOf } from '../household/memberships.ts';
import { offerLists } from './offerLists.ts';
import { reveal } from './personalOffers.ts';

/** In a cycle, each offer is revealed once, also when the answer gets lost on the way. */
answer(ActivateKipplets_New, ({ J4uOfferTypeId }, session) => {
  const customer = customerOf(session);
  const isSecond = J4uOfferTypeId === J4uOfferType.Kipplets2;
  // The comparison with zero comes first: only the second game's offer has a timer, of 1200
  // seconds.
  const hidden = offerLists
    .J4y(customer)
    .find((offer) => offer.IsKipplets && offer.S2TimerSeconds > 0 === isSecond);
  if (hidden) reveal(hidden);
  const isMember = membershipOf(customer.phoneNumber) !== undefined;
  return {
    Result: hidden !== undefined,
    OfferIdExt: hidden?.OfferIdExt,
    IsHouseholdMember: isMember,
    HasHouseHold: isMember,
    NoOffersToReveal: hidden === undefined,
  };
});
