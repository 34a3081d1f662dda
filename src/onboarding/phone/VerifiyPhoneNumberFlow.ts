/** The steps from the phone number to the accepted code. */
export const VerifiyPhoneNumberFlow = {
  SendSms: 'SendSms',
  PinCode: 'PinCode',
  NoAccount: 'NoAccount',
} as const;
export type VerifiyPhoneNumberFlow = (typeof VerifiyPhoneNumberFlow)[keyof typeof VerifiyPhoneNumberFlow];
