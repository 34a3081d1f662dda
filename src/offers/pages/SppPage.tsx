import { useComputed } from '@preact/signals';
import { priceText } from '../../components/priceTag/priceTagOf.ts';
import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Absent } from '../absent/Absent.tsx';
import { findOffer } from '../details/findOffer.ts';
import { toSppDetails } from '../details/SppDetailsRec.ts';
import { ProductFrame } from '../ProductFrame.tsx';
import { OwnStock } from '../stock/OwnStock.tsx';
import { StockList } from '../stock/StockList.tsx';
import { UnknownStock } from '../stock/UnknownStock.tsx';
import { AwaitedOffer } from './AwaitedOffer.tsx';
import { leaveOffer } from './leaveOffer.ts';
import { OfferGone } from './OfferGone.tsx';
import { SharePictureByURL } from './SharePictureByURL.tsx';
import { SingleProductPromotion } from './SingleProductPromotion.tsx';
import { useOffer } from './useOffer.ts';
import { useOfferStock } from './useOfferStock.ts';

const t = texts({
  'pl-PL': {
    title: 'Szczegóły',
    others: 'W innych sklepach',
    message: (name: string) => `${name} w Zivranie`,
    priced: (name: string, price: string) => `${name} za ${price} zł w Zivranie`,
  },
  'en-001': {
    title: 'Details',
    others: 'In other stores',
    message: (name) => `${name} at Zivrana`,
    priced: (name, price) => `${name} for PLN ${price} at Zivrana`,
  },
});

interface Inputs {
  SppId: number;
  Type: OfferTypePage | '';
  IsOpenFromHome: boolean;
}

export function SppPage({ SppId, Type, IsOpenFromHome }: Inputs) {
  const answer = useOffer(Type, () => findOffer([Type], { SppId }));
  const offer = useComputed(() => answer.value?.found);
  const stock = useOfferStock(offer, { Type, IsOpenFromHome });
  const Product = offer.value && toSppDetails(offer.value);
  const { own, others = [] } = stock.value ?? {};
  return (
    <ProductFrame
      page_title="SppPage"
      title={t.title}
      name={Product?.Name}
      isFromHome={IsOpenFromHome}
      onBack={() => leaveOffer(IsOpenFromHome)}
      headerRight={
        Product && (
          <SharePictureByURL
            Filename={Product.Name}
            Message={
              // The line above the price may name a condition, so the price alone would promise too much.
              Product.PromoPrice > 0 && !Product.TagTopLine
                ? t.priced(Product.Name, priceText(Product.PromoPrice))
                : t.message(Product.Name)
            }
            URL={Product.ProductUrl}
          />
        )
      }
    >
      {Product && (
        <SingleProductPromotion Product={Product}>
          {own || stock.pending.value ? (
            <OwnStock store={own} />
          ) : (
            stock.failed.value && <UnknownStock again={stock.tryAgain} />
          )}
        </SingleProductPromotion>
      )}
      {Product && others.length > 0 && (
        <section class="stack tight below-offer">
          <h3>{t.others}</h3>
          <StockList stores={others} />
        </section>
      )}
      {answer.value?.found === null && (
        <Absent list={Type} fetch={answer.value.fetch} placeholder={<AwaitedOffer />}>
          <OfferGone />
        </Absent>
      )}
    </ProductFrame>
  );
}
