/** The steps in which a card holder gets an account. */
export const KxExistAccountFlow = {
  Terms: 'Terms',
  ChangeTerms: 'ChangeTerms',
  StoreAssignedAutomaticly: 'StoreAssignedAutomaticly',
  SelectStore: 'SelectStore',
  HouseHold: 'HouseHold',
  Confirmation: 'Confirmation',
} as const;
export type KxExistAccountFlow = (typeof KxExistAccountFlow)[keyof typeof KxExistAccountFlow];
