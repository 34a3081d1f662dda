/** The colours of a card's ribbon, by style classes. Without one it is red. */
export const ProductCard_RibbonType = { shake: 'ribbon-shake', nowosc: 'ribbon-nowosc' } as const;
export type ProductCard_RibbonType = (typeof ProductCard_RibbonType)[keyof typeof ProductCard_RibbonType];
