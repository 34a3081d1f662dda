/** The number with stars for all but its last three digits. */
export const MaskPhoneNumber = (PhoneNumber: string) => PhoneNumber.replace(/.(?=.{3})/g, '*');
