import { HomeSection } from '../../model/HomeSection.ts';
import type { Transition } from '../../runtime/navigation/transition.ts';
import { openSection } from '../../shell/openSections.ts';
import { GetLocalCustomer } from '../../store/customer/LocalCustomer.ts';

/** Back to where the set-up was started: the menu or the card. */
export async function GoToStartingPoint(transition?: Transition): Promise<void> {
  const customer = await GetLocalCustomer();
  await openSection(customer?.BlikStartingPoint ? HomeSection.More : HomeSection.KXCard, transition);
}
