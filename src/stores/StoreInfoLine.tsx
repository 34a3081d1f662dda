import { useData } from '../runtime/useData.ts';
import { LocalMapsStore2 } from '../store/content/LocalMapsStore2.ts';

interface StoreInfoLineProps {
  /** The store's code, as a number. */
  StoreNumber: number;
}

/** A store's address in one line; nothing for a number that no active store has. */
export const StoreInfoLine = ({ StoreNumber }: StoreInfoLineProps) => (
  <Line key={StoreNumber} Code={String(StoreNumber)} />
);

function Line({ Code }: { Code: string }) {
  const [store] =
    useData(() => LocalMapsStore2.rows({ where: { Code, IsActive: true }, limit: 1 })).value ?? [];
  return <span>{store && [store.Street, store.City].filter(Boolean).join(', ')}</span>;
}
