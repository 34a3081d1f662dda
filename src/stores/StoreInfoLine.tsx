import { LocalMapsStore2 } from '../phoneData/content/LocalMapsStore2.ts';
import { useData } from '../runtime/calls/useData.ts';

interface StoreInfoLineProps {
  /** The store's code as a number. */
  StoreNumber?: number;
}

/** Another number is another store: its line begins anew. */
export const StoreInfoLine = ({ StoreNumber = 0 }: StoreInfoLineProps) => (
  <Line key={StoreNumber} code={String(StoreNumber)} />
);

/** Where a store is. Nothing, when the phone does not know it. */
function Line({ code }: { code: string }) {
  const where = { Code: code, IsActive: true };
  const [store] = useData(() => LocalMapsStore2.rows({ where, limit: 1 }), { isOptional: true }).value ?? [];
  return store ? (
    <>
      {store.Street}, {store.City}
    </>
  ) : null;
}
