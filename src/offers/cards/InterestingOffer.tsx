import type { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { toActionDetails } from '../details/ActionDetailsRec.ts';
import type { OfferRow } from '../details/OfferRow.ts';
import { toSppDetails } from '../details/SppDetailsRec.ts';
import { QorActions } from './QorActions.tsx';
import { QorSPP } from './QorSPP.tsx';

interface InterestingOfferProps {
  row: OfferRow;
  Size: ProductCard_Size;
}

/** The card of an offer that is not the customer's own, whatever kind it is. */
export const InterestingOffer = ({ row, Size }: InterestingOfferProps) =>
  row.SppId > 0 ? (
    <QorSPP Spp={toSppDetails(row)} Size={Size} />
  ) : (
    <QorActions Action={toActionDetails(row)} Size={Size} />
  );
