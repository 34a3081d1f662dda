import { SppCard, type SppCardProps } from './SppCard.tsx';

/** A product among the offers that may interest the customer. It has no countdown. */
export const QorSPP = (props: SppCardProps) => <SppCard {...props} />;
