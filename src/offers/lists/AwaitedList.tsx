import { Placeholders } from '../strips/OfferStrip.tsx';
import './offerList.css';

/** Keeps the place of offers that are on their way. */
export const AwaitedList = ({ Size }: { Size: string }) => (
  <ul class={`offer-list ${Size}`} aria-busy>
    <Placeholders Size={Size} />
  </ul>
);
