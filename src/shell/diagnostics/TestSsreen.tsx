/*
 * Previews two kinds of offer card with fixed sample content, each below a select for its size.
 * `TestSsreen` owns one signal for each card and hands it to `SizeChoice`, which writes the chosen
 * key into it. The page then looks that key up in the table of sizes and passes the value to the
 * card. As the signals are separate, resizing one card leaves the other as it is.
 */
import { type Signal, useSignal } from '@preact/signals';
import { Icon } from '../../components/icons/Icon.tsx';
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { OfferPeriod } from '../../components/offerCard/OfferPeriod.tsx';
import { ProductCard } from '../../components/offerCard/ProductCard.tsx';
import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { ProductCardSkeleton } from '../../components/offerCard/ProductCardSkeleton.tsx';
import { VoucherCardAction } from '../../components/offerCard/VoucherCardAction.tsx';
import { VoucherSize } from '../../components/offerCard/VoucherSize.ts';
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import { ProductCardPriceTag } from '../../components/priceTag/ProductCardPriceTag.tsx';
import { back } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { details: 'Szczegóły', product: 'Jaja z wolnego wybiegu', unit: '/10 szt.' },
  'en-001': { details: 'Details', product: 'Free-range eggs', unit: '/10 pcs' },
});
const days = '07.01-10.01';
/**
 * Built once, when the module loads, and used by both cards.
 */
const picture = <ImgWithSkeleton ExtendedClass="card-picture" skeleton={<ProductCardSkeleton />} />;

/** The offer cards in the size that one chooses: a page for the app's makers. */
export function TestSsreen() {
  // Holds the key of a size and not its value, because the options of the select are the keys.
  // `ProductCard_Size[cardSize.value]` makes the translation.
  const cardSize = useSignal<keyof typeof ProductCard_Size>('largest');
  const voucherSize = useSignal<keyof typeof VoucherSize>('full');
  return (
    <Layout_Zivrana title="TestSsreen" EventHeaderLeft={back}>
      <div class="stack">
        <h2>ProductCard</h2>
        <SizeChoice label="ProductCard_Size" sizes={ProductCard_Size} chosen={cardSize} />
        <ProductCard
          Size={ProductCard_Size[cardSize.value]}
          Title={t.product}
          OfferText={days}
          ProductImage={picture}
          PriceTag={<ProductCardPriceTag IntegerValue="12" DecimalsValue="99" Unit={t.unit} />}
        />
        <h2>VoucherCardAction</h2>
        <SizeChoice label="VoucherSize" sizes={VoucherSize} chosen={voucherSize} />
        <VoucherCardAction
          Size={VoucherSize[voucherSize.value]}
          picture={picture}
          tag={
            <>
              <OfferPeriod days={days} />
              <span class="voucher-card-action__footer-details">
                {t.details}
                <Icon name="arrowRight" />
              </span>
            </>
          }
        />
      </div>
    </Layout_Zivrana>
  );
}

/**
 * `Size` ties the fields together: `chosen` can hold only a key that `sizes` has, so looking it up
 * there cannot miss.
 */
interface SizeChoiceProps<Size extends string> {
  label: string;
  sizes: Record<Size, string>;
  /**
   * Belongs to the caller but is written by the select, so the choice reaches the page without a
   * callback.
   */
  chosen: Signal<Size>;
}

/**
 * Although it is a `const` below its first use, `TestSsreen` can render it: that function runs
 * only after the whole module has been evaluated.
 */
const SizeChoice = <Size extends string>({ label, sizes, chosen }: SizeChoiceProps<Size>) => (
  <label class="animated-label">
    <span class="animated-label-text">{label}</span>
    <span class="animated-label-input">
      <select
        value={chosen.value}
        onChange={(event) => {
          // The cast holds because the options are made from the keys of `sizes`, and an option
          // without a `value` attribute reports its text. Options with another text would put a
          // key into the signal that the lookup does not find.
          chosen.value = event.currentTarget.value as Size;
        }}
      >
        {Object.keys(sizes).map((size) => (
          <option key={size}>{size}</option>
        ))}
      </select>
    </span>
  </label>
);
