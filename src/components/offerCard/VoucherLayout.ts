/** The looks of a voucher card, by style classes. */
export const VoucherLayout = { /** The picture above a coloured strip. */ aI: 'layout-ai' } as const;
export type VoucherLayout = (typeof VoucherLayout)[keyof typeof VoucherLayout];
