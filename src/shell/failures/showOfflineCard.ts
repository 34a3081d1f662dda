import { VirtualizationCardOffline } from '../../card/screens.ts';
import { navigate } from '../../runtime/navigation.ts';

/** Whatever is wrong with the app, the card works at the till. */
export const showOfflineCard = () => navigate(VirtualizationCardOffline);
