import { Availability } from '../../components/Availability.tsx';
import type { StockAvailableForStoreRec } from '../../model/offers/StockAvailableForStoreRec.ts';
import { StockAmount } from './StockList.tsx';

/** How much of a product the customer's own store has; undefined while that is being found out. */
export const OwnStock = ({ store }: { store: StockAvailableForStoreRec | undefined }) => (
  <div class="row">
    <Availability IsAvailable={store && store.Count > 0} />
    {store && store.CountItems > 0 && <StockAmount {...store} />}
  </div>
);
