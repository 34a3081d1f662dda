import { VirtualizationCardOffline } from '../card/screens.ts';
import { UserInfo } from '../menu/screens.ts';
import { navigate } from '../runtime/navigation.ts';

// Screens of neighbours, which the stores open.

export const openUserInfo = (StoreName: string) => navigate(UserInfo, { StoreName });

export const openCardOffline = () => navigate(VirtualizationCardOffline);
