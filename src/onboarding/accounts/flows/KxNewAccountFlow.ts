/** The steps in which a newcomer gets an account. */
export const KxNewAccountFlow = {
  Terms: 'Terms',
  PersonalData: 'PersonalData',
  StoreInfo: 'StoreInfo',
  SelectStore: 'SelectStore',
  HouseHold: 'HouseHold',
  Confirmation: 'Confirmation',
} as const;
export type KxNewAccountFlow = (typeof KxNewAccountFlow)[keyof typeof KxNewAccountFlow];
