import type { J4uOfferType } from '../../model/offers/J4uOfferType.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, integer, text } from '../../runtime/values/fields.ts';

/** Reveals the offer behind a shake game. */
export const ActivateKipplets_New = serverCall('Zivrana/Product/ShakeIt/ActionActivateKipplets_New', {
  inputs: { J4uOfferTypeId: integer<J4uOfferType | 0>() },
  outputs: {
    Result: boolean(),
    /** The offer, by the name that its row in the phone's list has too. */
    OfferIdExt: text(),
    IsHouseholdMember: boolean(),
    HasHouseHold: boolean(),
    NoOffersToReveal: boolean(),
  },
});
