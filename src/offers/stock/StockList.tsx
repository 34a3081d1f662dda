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
  'en-001': { here: 'Available', pieces: (count) => `${count} pcs`, gone: 'Out of stock' },
});

/** How much of a product a store has. Weighed products have no number of pieces. */
export const StockAmount = ({
  Count,
  CountItems,
}: Pick<StockAvailableForStoreRec, 'Count' | 'CountItems'>) => (
  <span class={Count > 0 ? 'stock-some' : 'stock-none'}>
    {Count > 0 ? (CountItems > 0 ? t.pieces(CountItems) : t.here) : t.gone}
  </span>
);

export const StockList = ({ stores }: { stores: readonly StockAvailableForStoreRec[] }) => (
  <ul class="stock">
    {stores.map(({ Code, Name, Distance, ...stock }) => (
      <li key={Code}>
        <span>
          {Name} {Distance > 0 && <small>{distanceText(Distance)}</small>}
        </span>
        <StockAmount {...stock} />
      </li>
    ))}
  </ul>
);
