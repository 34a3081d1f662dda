/** What a customer with an account still has to answer. 0 means nothing. */
export const KxAccountExist = { Terms: 1, HouseHold: 2 } as const;
export type KxAccountExist = (typeof KxAccountExist)[keyof typeof KxAccountExist];
