import { GetLocalFeatureToggleValue } from '../common/toggles/GetLocalFeatureToggleValue.ts';
import { FeatureToggle } from '../model/configuration/FeatureToggle.ts';
import type { OfferTypePage } from '../model/offers/OfferTypePage.ts';
import { isOnline } from '../platform/network.ts';
import { validities } from './queue/validities.ts';
import type { ValidityName } from './Zivrana_Sync.ts';

/** On its way, or missing after a try. Undefined when there is nothing to wait for. */
export type Fetch = 'awaited' | 'missing' | undefined;

/** The state of data that the phone has never had. Undefined also when their part of the app is switched off. */
export const firstFetch = (name: ValidityName, toggle?: FeatureToggle): Fetch =>
  validities[name].hasCome ? undefined : fetchOf(name, toggle);

/** The validity of each list of offers, and the toggle that switches it off. */
const lists: Record<OfferTypePage, [ValidityName, FeatureToggle?]> = {
  J4y: ['SyncValidityJ4y'],
  Qorm: ['SyncValidityQorm'],
  Leaflet: ['SyncValidityLeaflet'],
  Carousel: ['SyncValidityCarousel', FeatureToggle.Carousels],
};

/** The state of a list of offers that is empty on the phone: its offers may be over, and new ones on their way. */
export function offersFetch(list: OfferTypePage | ''): Fetch {
  // The name may come from an address.
  if (!list || !Object.hasOwn(lists, list)) return undefined;
  const [name, toggle] = lists[list];
  if (validities[name].holdsToday) return undefined;
  // Only the settings tell what is switched off.
  return fetchOf(name, toggle) ?? firstFetch('SyncValidityCustomSettings');
}

function fetchOf(name: ValidityName, toggle: FeatureToggle | undefined): Fetch {
  if (toggle) {
    if (firstFetch('SyncValidityCustomSettings') === 'awaited') return 'awaited';
    if (!GetLocalFeatureToggleValue(toggle)) return undefined;
  }
  return validities[name].hasFailed || !isOnline.value ? 'missing' : 'awaited';
}
