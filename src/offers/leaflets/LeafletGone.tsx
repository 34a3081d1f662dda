import { texts } from '../../runtime/values/texts.ts';
import { OfferGone } from '../pages/OfferGone.tsx';

const t = texts({
  'pl-PL': { title: 'Tej gazetki już nie ma' },
  'en-001': { title: 'This leaflet is no longer available' },
});

/** Shown in place of the pages and the offers of a leaflet that no longer exists. */
export const LeafletGone = () => <OfferGone title={t.title} />;
