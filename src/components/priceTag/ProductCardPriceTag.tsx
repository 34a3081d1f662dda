/*
 * Draws one price tag from texts that are already split and formatted, as `priceTagOf` gives them;
 * no amount is calculated here. The price is written twice: as a hidden sentence for screen
 * readers, and as large and small digits that are hidden from them. The unit stands outside the
 * hidden digits, so it is still read out.
 */
import type { ComponentChildren } from 'preact';
import { useContext } from 'preact/hooks';
import type { J4UProductCardStrRec } from '../../model/offers/J4UProductCardStrRec.ts';
import { texts } from '../../runtime/values/texts.ts';
import { DescriptionId } from '../offerCard/DescriptionId.ts';
import { BarePrice } from './BarePrice.tsx';
import './priceTag.css';

const t = texts({
  'pl-PL': {
    // The parts are inserted as they come: "4" and "50" give "Cena: 4,50 zł".
    price: (zloty: string, grosze: string) => `Cena: ${zloty},${grosze} zł`,
    before: 'Cena regularna:',
  },
  'en-001': { price: (zloty, grosze) => `Price: PLN ${zloty}.${grosze}`, before: 'Regular price:' },
});

interface ProductCardPriceTagProps extends Partial<J4UProductCardStrRec> {
  /** Comes after the text of the footer. */
  children?: ComponentChildren;
}

/** The chain's price tag: a line above, the price in large digits, a line below. */
export function ProductCardPriceTag(props: ProductCardPriceTagProps) {
  const { HeaderText, FooterText, IntegerValue = '', DecimalsValue = '' } = props;
  const { Unit, children } = props;
  // A struck header is treated as a former price: it gets the hidden words before it and, through
  // `BarePrice`, a spoken currency. So the flag belongs only with a bare amount such as "6,50",
  // not with words.
  const isStruck = props.HeaderTextIsStrikethrough;
  // Entries may be false or undefined; the filter drops them, so that neither word ends up among
  // the style classes.
  const looks = [
    isStruck && 'product-card-price-tag-strikethrough',
    props.isWider && 'product-card-price-tag--wide',
    props.ExtendedClass,
  ];
  // Outside a card that provides an id the context is undefined, and the tag gets no `id`.
  return (
    <div id={useContext(DescriptionId)} class={`product-card-price-tag ${looks.filter(Boolean).join(' ')}`}>
      <div class="product-card-price-tag_header-wrapper">
        {HeaderText && (
          <p class="product-card-price-tag_header">
            {isStruck ? (
              <>
                <span class="visually-hidden">{t.before}</span>
                <s>
                  <BarePrice text={HeaderText} />
                </s>
              </>
            ) : (
              HeaderText
            )}
          </p>
        )}
      </div>
      <p class="product-card-price-tag_price">
        <span class="visually-hidden">{t.price(IntegerValue, DecimalsValue)}</span>
        <span class="product-card-price-tag_integer" aria-hidden="true">
          {IntegerValue}
        </span>
        <span class="product-card-price-tag_decimal">
          <span aria-hidden="true">{DecimalsValue}</span>
          <span>{Unit}</span>
        </span>
      </p>
      {(FooterText || children) && (
        <div class="product-card-price-tag_footer">
          {FooterText}
          {children}
        </div>
      )}
    </div>
  );
}
