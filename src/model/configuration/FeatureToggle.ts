/** The parts of the app that the back end switches on and off, by the keys in its configuration. */
export const FeatureToggle = {
  LoayltyAction: 'LoayltyAction',
  Carousels: 'Carousels',
  WatchLocation: 'WatchLocation',
  SMS_Autofill: 'SMS_Autofill',
  ExternalDeepLink: 'ExternalDeepLink',
  OmnibusNewEnabled: 'OmnibusNewEnabled',
  OneSizeOfAllCards: 'OneSizeOfAllCards',
  Household: 'Household',
  ZivranaMobileLogo: 'ZivranaMobileLogo',
  VirtCard: 'VirtCard',
} as const;
export type FeatureToggle = (typeof FeatureToggle)[keyof typeof FeatureToggle];
