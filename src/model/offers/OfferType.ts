/** What an offer row is: one product at a price, a promotion with its own picture, or a picture only. */
export const OfferType = { Spp: 'spp', Action: 'action', StaticContent: 'staticContent' } as const;
export type OfferType = (typeof OfferType)[keyof typeof OfferType];
