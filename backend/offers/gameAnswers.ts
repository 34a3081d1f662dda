import { J4uOfferType } from '../../src/model/offers/J4uOfferType.ts';
import { ActivateKipplets_New } from '../../src/offers/shake/ActivateKipplets_New.ts';
import type { LocalJ4yRec } from '../../src/store/offers/LocalJ4y.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import { membershipOf } from '../household/memberships.ts';
import { remembered } from '../remembered.ts';
import { offerLists } from './offerLists.ts';

const revealed = remembered<string[]>('revealedOffers', () => []);
/** Two cycles may hide the same offer. */
const inItsCycle = ({ CycleId, OfferIdExt }: LocalJ4yRec) => `${CycleId}/${OfferIdExt}`;

/** In a cycle, each offer is revealed once, also when the answer gets lost on the way. */
answer(ActivateKipplets_New, ({ J4uOfferTypeId }, session) => {
  const customer = customerOf(session);
  const isSecond = J4uOfferTypeId === J4uOfferType.Kipplets2;
  const hidden = offerLists
    .J4y(customer)
    .filter((offer) => offer.IsKipplets && offer.S2TimerSeconds > 0 === isSecond)
    .find((offer) => !revealed.value.includes(inItsCycle(offer)));
  if (hidden) revealed.value.push(inItsCycle(hidden));
  const isMember = membershipOf(customer.phoneNumber) !== undefined;
  return {
    Result: hidden !== undefined,
    OfferIdExt: hidden?.OfferIdExt,
    IsHouseholdMember: isMember,
    HasHouseHold: isMember,
    NoOffersToReveal: hidden === undefined,
  };
});
