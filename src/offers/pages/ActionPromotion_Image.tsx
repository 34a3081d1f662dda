import type { ActionDetailsRec } from '../details/ActionDetailsRec.ts';
import { PromotionDetails } from './PromotionDetails.tsx';
import { StaticContent_ByOfferStaticAttributeId } from './StaticContent_ByOfferStaticAttributeId.tsx';

/** A promotion whose picture says what it is about. */
export const ActionPromotion_Image = ({ Action }: { Action: ActionDetailsRec }) => (
  <>
    <PromotionDetails action={Action} />
    <StaticContent_ByOfferStaticAttributeId ExtendedClass="hint below-offer" />
  </>
);
