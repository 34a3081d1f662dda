/** Where the app finds the pictures that the back end draws. */
export const picturesPath = '/back-end/pictures/';

const address = (...parts: (string | number)[]) => `${picturesPath}${parts.join('/')}.svg`;

export const pictureOf = {
  product: (productId: number) => address('product', productId),
  productThumbnail: (productId: number) => address('product-thumbnail', productId),
  banner: (name: string, language: number) => address('banner', name, language),
  tallBanner: (name: string, language: number) => address('tall-banner', name, language),
  roundBanner: (name: string) => address('round-banner', name),
  wideBanner: (name: string) => address('wide-banner', name),
  leafletPage: (versionId: number, page: number) => address('leaflet', versionId, page),
  leafletThumbnail: (versionId: number, page: number) => address('leaflet-thumbnail', versionId, page),
  tutorial: (tutorialId: number, page: number) => address('tutorial', tutorialId, page),
  film: (name: 'grill' | 'tableware') => `${picturesPath}${name}.webm`,
  /** Does not exist, to show what the app does then. */
  missing: address('missing'),
  /** Is sent only after some seconds. */
  slow: (productId: number) => address('slow', productId),
};
