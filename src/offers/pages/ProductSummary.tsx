import { Omnibus } from '../../components/priceTag/Omnibus.tsx';
import type { SppDetailsRec } from '../details/SppDetailsRec.ts';
import { OfferConditions } from './OfferConditions.tsx';

/** What a product on offer is, and who gets how much of it. */
export const ProductSummary = ({ Product }: { Product: SppDetailsRec }) => (
  <header class="stack tight">
    <h2>{Product.Name}</h2>
    <p>{Product.MarketingdescriptionPIM}</p>
    <p class="hint">{Product.PricePerUnit}</p>
    <Omnibus OmnibusPrice={Product.ReferencePrice} OmnibusSale={Product.ReferencePricePercentageDiscount} />
    {Product.Savings && <p class="font-bold">{Product.Savings}</p>}
    <OfferConditions offer={Product} />
  </header>
);
