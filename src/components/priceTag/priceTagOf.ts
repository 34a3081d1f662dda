import { splitAmount } from '../../common/amountText.ts';
import type { J4UProductCardStrRec } from '../../model/offers/J4UProductCardStrRec.ts';
import { PriceTagType } from '../../model/offers/PriceTagType.ts';
import { texts } from '../../runtime/values/texts.ts';

interface PricedOffer {
  PriceTagTypeId: number;
  PromoPrice: number;
  RegularPrice: number;
  TagTopLine: string;
  TagBottomLine: string;
  /** What one gets for the price, such as "500 g". A promotion of several products has none. */
  MarketingUnit?: string;
}

/** Splits a price into its large and its small digits: 4.5 gives "4" and "50". Parts of a grosz are cut off. */
export function splitPrice(price: number) {
  const [integerValue = '', decimals = ''] = String(price).split('.');
  return { integerValue, decimalValue: decimals.slice(0, 2).padEnd(2, '0') };
}

const t = texts({ 'pl-PL': { point: ',' }, 'en-001': { point: '.' } });

/** "6,50", or "6.50" in English. */
export const priceText = (price: number): string => splitAmount(price).join(t.point);

function header({ PriceTagTypeId, RegularPrice, TagTopLine }: PricedOffer): string {
  if (PriceTagTypeId === PriceTagType.directPromoPriceTag)
    return RegularPrice > 0 ? priceText(RegularPrice) : '';
  // Also a kind of price tag that this version does not know.
  return PriceTagTypeId === PriceTagType.regularPriceTag ? '' : TagTopLine;
}

/** The price tag of an offer, the same wherever the offer is shown. */
export function priceTagOf(offer: PricedOffer): Partial<J4UProductCardStrRec> {
  const { integerValue, decimalValue } = splitPrice(offer.PromoPrice);
  return {
    HeaderText: header(offer),
    HeaderTextIsStrikethrough: offer.PriceTagTypeId === PriceTagType.directPromoPriceTag,
    IntegerValue: integerValue,
    DecimalsValue: decimalValue,
    Unit: offer.MarketingUnit ? `/ ${offer.MarketingUnit}` : '',
    FooterText: offer.TagBottomLine,
  };
}
