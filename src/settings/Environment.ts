/** What differs between the places where the app runs. */
export interface Environment {
  /** Where the native shell finds the back end. A browser finds it where the page comes from. */
  backEnd: string;
  /** The stores that the phone knows before the back end has sent any. */
  storeFile: string;
  /** The address of a piece of the map, with places for its zoom, column and row. */
  mapTiles: string;
  /** The outside viewer, for leaflets that come without pages: its code, and the servers that it asks. */
  leafletViewer: Record<'script' | 'serverurl' | 'contenturl' | 'emailurl', string>;
}
