/** The levels of the customer service's topics. */
export const ItemsType = { type: 1, category: 2, subcategory: 3 } as const;
export type ItemsType = (typeof ItemsType)[keyof typeof ItemsType];
