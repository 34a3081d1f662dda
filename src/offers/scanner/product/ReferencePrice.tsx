import { GetLocalFeatureToggleValue } from '../../../common/toggles/GetLocalFeatureToggleValue.ts';
import { BarePrice } from '../../../components/priceTag/BarePrice.tsx';
import { priceText } from '../../../components/priceTag/priceTagOf.ts';
import { FeatureToggle } from '../../../model/configuration/FeatureToggle.ts';
import { texts } from '../../../runtime/values/texts.ts';
import type { PriceCheckerProductRec } from '../productRecords.ts';

const t = texts({
  'pl-PL': {
    lowest: 'najniższa cena z ostatnich',
    days: '30 dni przed obniżką',
    reference: 'Cena referencyjna ',
    cheaper: '% TANIEJ',
  },
  'en-001': {
    lowest: 'lowest price for last',
    days: '30 days before decrease',
    reference: 'Reference price ',
    cheaper: '% CHEAPER',
  },
});

/** What the product cost before its price was reduced, and how much cheaper it is now. */
export const ReferencePrice = ({ product }: { product: PriceCheckerProductRec }) => (
  <p>
    {GetLocalFeatureToggleValue(FeatureToggle.OmnibusNewEnabled) ? (
      <>
        {t.lowest}
        <br />
        {t.days}
      </>
    ) : (
      t.reference
    )}
    <br />
    <b>
      <BarePrice text={priceText(product.ReferencePrice)} />{' '}
      {product.ReferencePricePercentageDiscount && (
        <span class="text-error">
          {product.ReferencePricePercentageDiscount}
          {t.cheaper}
        </span>
      )}
    </b>
  </p>
);
