/** The units of the synchronisation, by the names that the queue and its listeners use. */
export const MainSyncUnit = {
  CustomerSettings: 'CustomerSettings',
  J4Y: 'J4Y',
  QORM: 'QORM',
  Store: 'Store',
  CustomerEvents: 'CustomerEvents',
  Loyality: 'Loyality',
  Carousel: 'Carousel',
  LoyalityWallet: 'LoyalityWallet',
  NearestStores: 'NearestStores',
  InApp: 'InApp',
  MainPageOrder: 'MainPageOrder',
  CustomerData: 'CustomerData',
  ChangeLanguage: 'ChangeLanguage',
} as const;
export type MainSyncUnit = (typeof MainSyncUnit)[keyof typeof MainSyncUnit];
