import { openAddress } from '../runtime/navigation.ts';

// Screens of modules that are still to come.

export const openBlikMenu = () => openAddress('/Zivrana/BlikMenu');

export const openHousehold = () => openAddress('/Zivrana/Household');

export const openNewForceShowLegalDocuments = () => openAddress('/Zivrana/NewForceShowLegalDocuments');

/** The customer's conversations with the customer service. */
export const openBOKMenu = (BackDestination: 'More' | 'Help') =>
  openAddress(`/Zivrana/BOKMenu?BackDestination=${BackDestination}`);

/** The first step of a new question to the customer service. */
export const openNewSubmission = () => openAddress('/Zivrana/Type?BackDestination=More');
