import { Omnibus } from '../../components/priceTag/Omnibus.tsx';
import type { SppDetailsRec } from '../details/SppDetailsRec.ts';
import { OfferConditions } from './OfferConditions.tsx';

/** What a product on offer is, and who gets how much of it. */
export const ProductSummary = ({ product }: { product: SppDetailsRec }) => (
  <header class="stack tight">
    <h2>{product.Name}</h2>
    <p>{product.MarketingdescriptionPIM}</p>
    <p class="hint">{product.PricePerUnit}</p>
    <Omnibus OmnibusPrice={product.ReferencePrice} OmnibusSale={product.ReferencePricePercentageDiscount} />
    {product.Savings && <p class="font-bold">{product.Savings}</p>}
    <OfferConditions offer={product} />
  </header>
);
