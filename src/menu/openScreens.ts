import { openAddress } from '../runtime/navigation.ts';

// Screens of modules that are still to come.

export const openHousehold = () => openAddress('/Zivrana/Household');
