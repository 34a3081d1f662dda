/** Which stores the store chooser's list begins with. */
export const CustomerStoreType = { Nearest: 'Nearest', All: 'All' } as const;
export type CustomerStoreType = (typeof CustomerStoreType)[keyof typeof CustomerStoreType];
