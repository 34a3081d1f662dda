/** The steps of the whole sign-in. The back end's answer to an accepted code names the next one. */
export const MainFlow = {
  VerifyPhoneNumber: 'VerifyPhoneNumber',
  NewAccount: 'NewAccount',
  /** The account waits for accepted terms or for the answer to a household's invitation. */
  AccountExist: 'AccountExist',
  /** A card holder gets an account for the card. */
  AssociateWithAccount: 'AssociateWithAccount',
  Login: 'Login',
} as const;
export type MainFlow = (typeof MainFlow)[keyof typeof MainFlow];
