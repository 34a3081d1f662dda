import { ClearLeafletOffers } from '../leaflets/LocalLeafletOffers.ts';
import { ClearJ4y } from './LocalJ4y.ts';
import { ClearQorm } from './LocalQorm.ts';

/** Every offer but those of the carousels. */
export async function ClearAllOffers(): Promise<void> {
  await ClearQorm();
  await ClearJ4y();
  await ClearLeafletOffers();
}
