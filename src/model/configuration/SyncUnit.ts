/** What the back end calls the phone's data when it tells which of them have changed. */
export const SyncUnit = { Customer: 'Customer', J4U: 'J4U' } as const;
export type SyncUnit = (typeof SyncUnit)[keyof typeof SyncUnit];
