import type { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import type { VoucherSize } from '../../components/offerCard/VoucherSize.ts';
import { OfferType } from '../../model/offers/OfferType.ts';
import type { LocalJ4yRec } from '../../phoneData/offers/LocalJ4y.ts';
import { toActionDetails } from '../details/ActionDetailsRec.ts';
import { kindOf } from '../details/kindOf.ts';
import { toSppDetails } from '../details/SppDetailsRec.ts';
import { CarouselPicture } from './CarouselItem.tsx';
import { J4U_Spp } from './J4U_Spp.tsx';
import { J4UActions } from './J4UActions.tsx';

export interface PersonalOfferSizes {
  Size: ProductCard_Size;
  /** The size of a promotion with a price tag, if it differs. */
  ActionSize?: ProductCard_Size;
  /** The size of a promotion without a price tag, which is a coupon. */
  VoucherSizeId: VoucherSize;
}

/** The card of a personal offer, whatever kind it is. */
export function PersonalOffer({ row, ...sizes }: PersonalOfferSizes & { row: LocalJ4yRec }) {
  const kind = kindOf(row);
  if (kind === OfferType.Spp) return <J4U_Spp Spp={toSppDetails(row)} Size={sizes.Size} />;
  if (kind === OfferType.StaticContent) return <CarouselPicture ImageURL={row.ImageURL} />;
  const { ActionSize = sizes.Size, VoucherSizeId } = sizes;
  return <J4UActions Action={toActionDetails(row)} Size={ActionSize} VoucherSizeId={VoucherSizeId} />;
}
