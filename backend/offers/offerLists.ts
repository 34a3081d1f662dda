/*
 * Gives one function per kind of offer page, each turning a customer into that page's list. Lists
 * are built anew on each call, so a revealed game offer shows up as such the next time.
 */
import { languageOf } from '../../src/model/configuration/Language.ts';
import type { OfferTypePage } from '../../src/model/offers/OfferTypePage.ts';
import { type Customer, sharesOf } from '../customers/customers.ts';
import { leafletProducts, leafletPromotions } from '../leaflets/leafletContent.ts';
import { leaflets } from '../leaflets/leaflets.ts';
import { carouselItems } from './carouselRows.ts';
import { interestingOffers } from './interestingOffers.ts';
import { personalOffers } from './personalOffers.ts';

/** Every list of offers as a customer's phone has it. */
export const offerLists = {
  J4y: (customer: Customer) =>
    personalOffers(customer.id, sharesOf(customer).personalOffers, languageOf(customer.locale)),
  // Only 'agreed' brings the tobacco offers; 'to ask' or no value at all leaves them out.
  Qorm: ({ locale, tobacco }: Customer) => interestingOffers(languageOf(locale), tobacco === 'agreed'),
  Leaflet: ({ locale }: Customer) =>
    leaflets(languageOf(locale)).flatMap((leaflet) => [
      ...leafletProducts(leaflet),
      ...leafletPromotions(leaflet),
    ]),
  Carousel: ({ locale }: Customer) => carouselItems(languageOf(locale)),
} satisfies Record<OfferTypePage, unknown>;
