import type { J4UProductCardStrRec } from '../../model/offers/J4UProductCardStrRec.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Explanation } from '../Explanation.tsx';
import { ProductCardPriceTag } from './ProductCardPriceTag.tsx';

const t = texts({
  'pl-PL': {
    title: 'Maksymalna wartość rabatu',
    text: 'Wartość rabatu zależy od ceny regularnej produktu i może różnić się w zależności od ceny w danym sklepie.',
  },
  'en-001': {
    title: 'Maximum value of the discount',
    text: 'The value of the discount depends on the regular price of the product and may vary depending on the price in the particular store.',
  },
});

interface ProductCardPriceTag_NewProps extends Partial<J4UProductCardStrRec> {
  /** The regular price differs between stores, and with it the discount. */
  IsSeveralPrises?: boolean;
}

/** A price tag that explains its discount where that is not the same in every store. */
export const ProductCardPriceTag_New = ({ IsSeveralPrises, ...tag }: ProductCardPriceTag_NewProps) => (
  <ProductCardPriceTag {...tag}>
    {IsSeveralPrises && <Explanation title={t.title}>{t.text}</Explanation>}
  </ProductCardPriceTag>
);
