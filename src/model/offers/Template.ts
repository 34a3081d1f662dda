/** How the card of a promotion action is drawn: as a product with a price tag, or as its own picture. */
export const Template = { hybrid: 1, image: 2 } as const;
export type Template = (typeof Template)[keyof typeof Template];
