/** The attributes of offers that have a fixed content, as far as the app names them. */
export const OfferStaticAttribute = { Novelty: 1 } as const;
