import { virtCardPayments } from './payment/payments.ts';
import { VirtCard2COPY, type VirtCardProps } from './VirtCard2COPY.tsx';

/** The same card as `VirtCard2COPY`. Only its calls for payments have other addresses. */
export const VirtCard = (inputs: VirtCardProps) => <VirtCard2COPY {...inputs} payments={virtCardPayments} />;
