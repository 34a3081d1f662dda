import { deepLinks } from '../../platform/deepLinks.ts';
import { openExternal } from '../../platform/openExternal.ts';

/** From now on, a tapped push message leads where it names. Once, when the first screen stands. */
export async function openDeepLinks(): Promise<void> {
  (await deepLinks())?.listen(openExternal);
}
