import { SppCard, type SppCardProps } from './SppCard.tsx';

/** A product among the offers that may interest the customer. It shows its days to the end. */
export const QorSPP = (props: SppCardProps) => <SppCard {...props} />;
