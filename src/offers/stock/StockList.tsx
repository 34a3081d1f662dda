import type { StockAvailableForStoreRec } from '../../model/offers/StockAvailableForStoreRec.ts';
import { texts } from '../../runtime/values/texts.ts';
import { distanceText } from '../../stores/distanceText.ts';
import './stock.css';

const t = texts({
  'pl-PL': {
    here: 'Dostępny',
    pieces: (count: number) => `${count} szt.`,
    gone: 'Brak',
  },
  'en-001': { here: 'Available', pieces: (count) => `${count} pcs`, gone: 'None left' },
});

/** How much of a product each store has. What is weighed has no pieces to count. */
export const StockList = ({ stores }: { stores: readonly StockAvailableForStoreRec[] }) => (
  <ul class="stock">
    {stores.map(({ Code, Name, Distance, Count, CountItems }) => (
      <li key={Code}>
        <span>
          {Name}
          {Distance > 0 && <small>{distanceText(Distance)}</small>}
        </span>
        <span class={Count > 0 ? 'stock-some' : 'stock-none'}>
          {Count > 0 ? (CountItems > 0 ? t.pieces(CountItems) : t.here) : t.gone}
        </span>
      </li>
    ))}
  </ul>
);
