/** Which stores the store list begins with. */
export const CustomerStoreType = { Nearest: 'Nearest' } as const;
export type CustomerStoreType = (typeof CustomerStoreType)[keyof typeof CustomerStoreType];
