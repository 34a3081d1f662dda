import { HomeSection } from '../../model/HomeSection.ts';
import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import type { Transition } from '../../runtime/navigation/transition.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { toSection } from '../../shell/toSection.ts';

/** Back to where the set-up was started: the menu or the card. */
export async function GoToStartingPoint(transition?: Transition): Promise<Way> {
  const customer = await GetLocalCustomer();
  return toSection(customer?.BlikStartingPoint ? HomeSection.More : HomeSection.KXCard, transition);
}
