import { HomeSection } from '../model/HomeSection.ts';
import { navigate } from '../runtime/navigation.ts';
import { DoLogout } from '../shell/leaving/DoLogout.ts';
import { Home2 } from './screens.ts';

/** Signs the customer out, and begins again where one signs in. */
export async function logOut(): Promise<void> {
  await DoLogout();
  await navigate(Home2, { ShowSectionNumber: HomeSection.Welcome });
}
