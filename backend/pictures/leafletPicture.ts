import { contentPages } from '../leaflets/leafletContent.ts';
import type { Leaflet } from '../leaflets/leaflets.ts';
import { firstPage, lastPage } from './leafletCovers.ts';
import { height, width } from './leafletFrame.ts';
import { productPage } from './leafletProducts.ts';
import { svg } from './svg.ts';

/** A page of a leaflet, as large as a phone needs it for zooming in, or as a thumbnail. */
export function leafletPicture(leaflet: Leaflet, page: number): string {
  const content = contentPages(leaflet)[page - 2];
  if (content) return svg(width, height, productPage(leaflet, content, page));
  return svg(width, height, page === 1 ? firstPage(leaflet) : lastPage(leaflet));
}
