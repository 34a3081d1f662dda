import { deepLinks } from '../../platform/app/deepLinks.ts';
import { openDeepLink } from '../../platform/app/openExternal.ts';
import { forShopper } from '../../runtime/work/run.ts';

/** From now on, a tap on a push message leads to its address. Called once, when the first screen stands. */
export async function openDeepLinks(): Promise<void> {
  (await deepLinks())?.listen((address) => forShopper(() => openDeepLink(address)));
}
