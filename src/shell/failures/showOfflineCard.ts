import { openAddress } from '../../runtime/navigation.ts';

/** Whatever is wrong with the app, the card works at the till. */
export const showOfflineCard = () => openAddress('/Zivrana/VirtualizationCardOffline');
