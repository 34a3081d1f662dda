import { Placeholders } from '../strips/OfferStrip.tsx';
import './offerList.css';

/** The placeholders of a list of offers that is on its way. */
export const AwaitedList = ({ Size }: { Size: string }) => (
  <ul class={`offer-list ${Size}`} aria-busy>
    <Placeholders Size={Size} />
  </ul>
);
