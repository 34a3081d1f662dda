import { Home2 } from '../home/screens.ts';
import { HomeSection } from '../model/HomeSection.ts';
import { navigate } from '../runtime/navigation.ts';
import { DoLogout } from '../shell/leaving/DoLogout.ts';

/** The back end wants the customer to leave this phone. No screen may go on showing what was the customer's. */
export async function logOutOnDemand(): Promise<void> {
  try {
    await DoLogout(false);
  } finally {
    await navigate(Home2, { ShowSectionNumber: HomeSection.Welcome });
  }
}
