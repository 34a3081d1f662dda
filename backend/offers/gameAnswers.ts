import { J4uOfferType } from '../../src/model/offers/J4uOfferType.ts';
import { ActivateKipplets_New } from '../../src/offers/shake/ActivateKipplets_New.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import { offerLists } from './offerLists.ts';

/** The games of a cycle hide the same offers however often they are played. */
answer(ActivateKipplets_New, ({ J4uOfferTypeId }, session) => {
  const customer = customerOf(session);
  const isSecond = J4uOfferTypeId === J4uOfferType.Kipplets2;
  const hidden = offerLists
    .J4y(customer)
    .find((offer) => offer.IsKipplets && offer.S2TimerSeconds > 0 === isSecond);
  return {
    Result: hidden !== undefined,
    OfferIdExt: hidden?.OfferIdExt,
    IsHouseholdMember: customer.hostId > 0,
    HasHouseHold: customer.hostId > 0,
    NoOffersToReveal: hidden === undefined,
  };
});
