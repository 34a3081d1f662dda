/** The sizes of offer cards, by the style classes that give a card its box. */
export const ProductCard_Size = {
  small: 'product-card_size-small',
  medium: 'product-card_size-medium',
  large: 'product-card_size-large',
  /** Looks like a large card, but is higher. */
  largest: 'product-card_size-large product-card_size-largest',
} as const;
export type ProductCard_Size = (typeof ProductCard_Size)[keyof typeof ProductCard_Size];
