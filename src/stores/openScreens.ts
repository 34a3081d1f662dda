import { openAddress } from '../runtime/navigation.ts';

/** A screen of the menu, which the stores open. */
export const openUserInfo = (StoreName: string) =>
  openAddress(`/Zivrana/UserInfo?StoreName=${encodeURIComponent(StoreName)}`);
