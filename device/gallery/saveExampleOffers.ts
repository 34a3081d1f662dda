import { leafletRow, leaflets } from '../../backend/leaflets/leaflets.ts';
import { carouselHeaders, carouselItems } from '../../backend/offers/carouselRows.ts';
import { interestingOffers } from '../../backend/offers/interestingOffers.ts';
import { personalOffers } from '../../backend/offers/personalOffers.ts';
import type { Language } from '../../src/model/configuration/Language.ts';
import { LocalLeaflet } from '../../src/phoneData/leaflets/LocalLeaflet.ts';
import { LocalCarousel } from '../../src/phoneData/offers/LocalCarousel.ts';
import { LocalCarouselHeader } from '../../src/phoneData/offers/LocalCarouselHeader.ts';
import { LocalJ4y } from '../../src/phoneData/offers/LocalJ4y.ts';
import { LocalQorm } from '../../src/phoneData/offers/LocalQorm.ts';

/** The offers of the home screen, as a synchronisation brings them; of each kind so many at most. */
export async function saveExampleOffers(language: Language, most = Infinity): Promise<void> {
  await LocalJ4y.replaceAll(personalOffers(1, 38, language).slice(0, most));
  await LocalQorm.replaceAll(interestingOffers(language, false).slice(0, most));
  await LocalCarousel.replaceAll(carouselItems(language).slice(0, most));
  await LocalCarouselHeader.replaceAll(carouselHeaders(language));
  await LocalLeaflet.replaceAll(leaflets(language).map(leafletRow));
}
