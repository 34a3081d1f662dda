export const codeLength = 6;

/** The digits that were typed or pasted into a box, without the one that stood there before. */
export function typedDigits(value: string, former: string): string {
  const digits = value.replace(/\D/g, '');
  const isBesideFormer = former !== '' && (digits.length === 2 || digits.length > codeLength);
  return isBesideFormer ? digits.replace(former, '') : digits;
}
