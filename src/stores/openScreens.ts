import { openAddress } from '../runtime/navigation.ts';

// Screens of neighbours, which the stores open.

export const openUserInfo = (StoreName: string) =>
  openAddress(`/Zivrana/UserInfo?StoreName=${encodeURIComponent(StoreName)}`);

export const openCardOffline = () => openAddress('/Zivrana/VirtualizationCardOffline');
