import { HomeSection } from '../../model/HomeSection.ts';
import type { Transition } from '../../runtime/navigation/transition.ts';
import { openSection } from '../../shell/openSections.ts';
import { GetLocalCustomer } from '../../store/customer/LocalCustomer.ts';
import { Zivrana } from '../../store/Zivrana.ts';

/** Back to where the set-up was started: the menu or the card. */
export async function GoToStartingPoint(transition?: Transition): Promise<void> {
  const customer = await GetLocalCustomer();
  const ShowSectionNumber = customer?.BlikStartingPoint ? HomeSection.More : HomeSection.KXCard;
  await openSection(awayFromWaiting(ShowSectionNumber), transition);
}

/** The card's section leads to an activation that still waits: nobody would get away from it. */
const awayFromWaiting = (section: HomeSection) =>
  section === HomeSection.KXCard && Zivrana.IsStartBlikActivation.peek() ? HomeSection.Home : section;
