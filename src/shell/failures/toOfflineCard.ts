import { to } from '../../runtime/navigation/navigation.ts';
import { VirtualizationCardOffline } from '../../screens/card.ts';

/** Whatever is wrong with the app, the card works at the till. */
export const toOfflineCard = () => to(VirtualizationCardOffline);
