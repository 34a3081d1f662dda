/** Why a sign-in was refused. */
export const ErrorType = { BlockedUser: 'BlockedUser' } as const;
export type ErrorType = (typeof ErrorType)[keyof typeof ErrorType];
