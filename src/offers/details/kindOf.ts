import { OfferType } from '../../model/offers/OfferType.ts';

export interface Kind {
  OfferType: OfferType | '';
  SppId: number;
}

const known = Object.values(OfferType);

/** What an offer is. The back end may name a kind that this version does not know: then a product's id tells. */
export const kindOf = ({ OfferType: name, SppId }: Kind): OfferType =>
  known.find((kind) => kind === name) ?? (SppId > 0 ? OfferType.Spp : OfferType.Action);
