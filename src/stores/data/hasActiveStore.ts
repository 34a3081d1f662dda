import { LocalMapsStore2 } from '../../phoneData/content/LocalMapsStore2.ts';

export async function hasActiveStore(): Promise<boolean> {
  const stores = await LocalMapsStore2.rows({ where: { IsActive: true }, limit: 1 });
  return stores.length > 0;
}
