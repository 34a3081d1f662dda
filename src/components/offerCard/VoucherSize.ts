/** The sizes of voucher cards, by the style classes that give a card its box. */
export const VoucherSize = { full: 'size-f', large: 'size-l', medium: 'size-m', small: 'size-s' } as const;
export type VoucherSize = (typeof VoucherSize)[keyof typeof VoucherSize];
