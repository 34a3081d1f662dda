/** The offer list that a customer event refers to. */
export const CustomerEventOfferType = { j4y: 'j4y', qorm: 'qorm', carousel: 'carousel' } as const;
export type CustomerEventOfferType = (typeof CustomerEventOfferType)[keyof typeof CustomerEventOfferType];
