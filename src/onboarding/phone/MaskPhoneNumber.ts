/** The number as the activity log has it: enough to tell two attempts apart. */
export const MaskPhoneNumber = (PhoneNumber: string) => PhoneNumber.replace(/.(?=.{3})/g, '*');
