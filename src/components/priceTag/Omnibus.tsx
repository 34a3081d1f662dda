import { moneyText } from '../../common/amountText.ts';
import { GetLocalFeatureToggleValue } from '../../common/toggles/GetLocalFeatureToggleValue.ts';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Explanation } from '../Explanation.tsx';
import { ProductCard_Size } from '../offerCard/ProductCard_Size.ts';
import { BarePrice } from './BarePrice.tsx';
import { priceText } from './priceTagOf.ts';
import './priceTag.css';
import './omnibus.css';

const t = texts({
  'pl-PL': {
    lowest: 'Najniższa cena z 30 dni',
    title: 'Najniższa cena z 30 dni przed obniżką',
    saved: (percent: string) => `Cena promocyjna jest od niej niższa o ${percent}%.`,
  },
  'en-001': {
    lowest: 'Lowest price in 30 days',
    title: 'Lowest price in the 30 days before the reduction',
    saved: (percent) => `The promotional price is ${percent}% lower.`,
  },
});

interface OmnibusProps {
  /** The lowest price before the reduction; 0 when there is none to tell. */
  OmnibusPrice?: number;
  /** How far the promotion price is below it, in percent. */
  OmnibusSale?: string;
  /** Of the card that it stands in. */
  Size?: string;
}

/** What the product cost at least before its price was reduced. */
export function Omnibus({ OmnibusPrice = 0, OmnibusSale = '', Size = '' }: OmnibusProps) {
  const hasNothingToTell = !OmnibusPrice && !OmnibusSale;
  if (hasNothingToTell || !GetLocalFeatureToggleValue(FeatureToggle.OmnibusNewEnabled)) return null;
  const price = OmnibusPrice ? <BarePrice text={priceText(OmnibusPrice)} /> : `-${OmnibusSale}%`;
  return (
    <div class={`omnibus ${Size === ProductCard_Size.small ? 'omnibus-small' : ''}`}>
      <Explanation
        title={t.title}
        mark={
          <>
            <s class="omnibus-price">{price}</s>
            <span>{t.lowest}</span>
          </>
        }
      >
        {OmnibusPrice > 0 && <b>{moneyText(OmnibusPrice)}</b>} {OmnibusSale && t.saved(OmnibusSale)}
      </Explanation>
    </div>
  );
}
