/** The list of offers that an offer's page reads its offer from. */
export const OfferTypePage = {
  J4y: 'J4y',
  Qorm: 'Qorm',
  Leaflet: 'Leaflet',
  Carousel: 'Carousel',
} as const;
export type OfferTypePage = (typeof OfferTypePage)[keyof typeof OfferTypePage];
