/** How a personal offer came to the customer. The shake games ask for theirs by it. */
export const J4uOfferType = { Kipplets: 1, Regular: 2, NaStart: 3, Kipplets2: 4 } as const;
export type J4uOfferType = (typeof J4uOfferType)[keyof typeof J4uOfferType];
