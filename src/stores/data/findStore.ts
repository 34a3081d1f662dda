import { LocalMapsStore2, type LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';

/** An active store by its id. There is none with the id 0. */
export async function findStore(StoreId: number): Promise<LocalMapsStore2Rec | undefined> {
  const [store] = await LocalMapsStore2.rows({ where: { StoreId, IsActive: true }, limit: 1 });
  return store;
}
