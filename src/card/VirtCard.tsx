import { virtCardPayments } from './payment/payments.ts';
import { VirtCard2COPY, type VirtCardProps } from './VirtCard2COPY.tsx';

/** The same card, which asks for its payments at addresses of its own. */
export const VirtCard = (inputs: VirtCardProps) => <VirtCard2COPY {...inputs} payments={virtCardPayments} />;
