import { Omnibus } from '../../components/priceTag/Omnibus.tsx';
import { texts } from '../../runtime/values/texts.ts';
import type { SppDetailsRec } from '../details/SppDetailsRec.ts';

const t = texts({
  'pl-PL': { onlyWithCard: 'Tylko z kartą' },
  'en-001': { onlyWithCard: 'Only with your card' },
});

/** What a product on offer is, and who gets how much of it. */
export const ProductSummary = ({ Product }: { Product: SppDetailsRec }) => (
  <header class="stack tight">
    <h2>{Product.Name}</h2>
    <p>{Product.MarketingdescriptionPIM}</p>
    <p class="hint">{Product.PricePerUnit}</p>
    <Omnibus OmnibusPrice={Product.ReferencePrice} OmnibusSale={Product.ReferencePricePercentageDiscount} />
    {Product.Savings && <p class="font-bold">{Product.Savings}</p>}
    {Product.IsOnlyWithZivmoraCard && <p class="badge">{t.onlyWithCard}</p>}
    {Product.Limits && <p>{Product.Limits}</p>}
    {Product.PromoDetails && <p>{Product.PromoDetails}</p>}
  </header>
);
