import { ActionOfferCard, type ActionOfferCardProps } from './ActionOfferCard.tsx';

/** A promotion among the customer's personal offers. */
export const J4UActions = (props: ActionOfferCardProps) => <ActionOfferCard {...props} countsDown />;
