/** What the error screen is about. The back end names the kinds by the same keys when a sign-in fails. */
export const ScreenErrorType = {
  /** A communication failure while the phone is online. */
  CloudDown: 'CloudDown',
  /** The phone is offline where the app needs the back end. */
  PutAppUnavailable: 'PutAppUnavailable',
  /** The sign-in failed for another reason than a blocked user. */
  PlatformCloud: 'PlatformCloud',
  HistoryTransactions: 'HistoryTransactions',
  /** No code is sent to this number for a while. */
  SMSSedningErrorBlocked: 'SMSSedningErrorBlocked',
  SMSSedningErrorSending: 'SMSSedningErrorSending',
} as const;
export type ScreenErrorType = (typeof ScreenErrorType)[keyof typeof ScreenErrorType];
