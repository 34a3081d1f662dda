/*
 * Draws the offer cards in each named size, followed by the games, the coupons and one large
 * picture with a price tag. Cards and LargePicture build their rows with exampleOffers in the
 * current language, and OfferStrip calls the function it is given to draw a row. The kind of card
 * is chosen row by row from SppId. OfferCards sets a switch first and then puts the strips in
 * order.
 */
import { pictureOf } from '../../backend/pictures/pictureOf.ts';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { OfferPeriod } from '../../src/components/offerCard/OfferPeriod.tsx';
import { ProductCard_Size } from '../../src/components/offerCard/ProductCard_Size.ts';
import { VoucherCardAction } from '../../src/components/offerCard/VoucherCardAction.tsx';
import { VoucherSize } from '../../src/components/offerCard/VoucherSize.ts';
import { ImgWithSkeleton } from '../../src/components/pictures/ImgWithSkeleton.tsx';
import { ProductImageWithPriceTag } from '../../src/components/priceTag/ProductImageWithPriceTag.tsx';
import { languageOf } from '../../src/model/configuration/Language.ts';
import { J4U_Spp } from '../../src/offers/cards/J4U_Spp.tsx';
import { QorActions } from '../../src/offers/cards/QorActions.tsx';
import { toActionDetails } from '../../src/offers/details/ActionDetailsRec.ts';
import { toSppDetails } from '../../src/offers/details/SppDetailsRec.ts';
import { Jolterama } from '../../src/offers/shakeGame/Jolterama.tsx';
import { OfferStrip } from '../../src/offers/strips/OfferStrip.tsx';
import { TappableCard } from '../../src/offers/strips/TappableCard.tsx';
import { LocalCarouselRec } from '../../src/phoneData/offers/LocalCarousel.ts';
import { LocalJ4yRec } from '../../src/phoneData/offers/LocalJ4y.ts';
import { now } from '../../src/runtime/values/dateTime.ts';
import { currentLocale, texts } from '../../src/runtime/values/texts.ts';
import { exampleOffers } from './exampleOffers.ts';
import { switchOn } from './switchOn.ts';

const t = texts({
  'pl-PL': {
    title: 'Karty okazji',
    promotion: 'Wszystko na grill',
    description: 'Kiełbasy i dodatki do 30% taniej.',
  },
  'en-001': {
    title: 'Offer cards',
    promotion: 'Everything for the barbecue',
    description: 'Sausages and sides, up to 30% off.',
  },
});

export function OfferCards() {
  // Called in the body of the component, because Preact renders the cards below only after this
  // function has returned. In an effect it would come after their first render.
  switchOn('OmnibusNewEnabled');
  // The first strip gets undefined in place of rows, unlike an empty list, and its function draws
  // nothing. The four strips after it show the same offers, so the sizes can be compared from top
  // to bottom.
  return (
    <Layout_Zivrana title={t.title}>
      <div class="stack">
        <OfferStrip title="Skeletons_Generic" rows={undefined} Size={ProductCard_Size.largest}>
          {() => null}
        </OfferStrip>
        <Cards name="largest" />
        <Cards name="large" />
        <Cards name="medium" />
        <Cards name="small" />
        <Games />
        <Badges />
        <LargePicture />
      </div>
    </Layout_Zivrana>
  );
}

/** Coupons in another layout: the days are on the picture, and the texts below it. */
const Badges = () => (
  <OfferStrip title="VoucherLayout" rows={Object.values(VoucherSize)} Size={ProductCard_Size.largest}>
    {(Size) => (
      <li key={Size}>
        <TappableCard label={t.promotion} onClick={() => {}}>
          <VoucherCardAction
            Size={Size}
            Layout=""
            picture={<ImgWithSkeleton Src={pictureOf.banner('barbecue', 1)} ExtendedClass="card-picture" />}
            tag={<OfferPeriod days="07.01 - 10.01" />}
            title={t.promotion}
            description={t.description}
          />
        </TappableCard>
      </li>
    )}
  </OfferStrip>
);

/**
 * Takes only the first of the example offers, the one with the long name, a price of 1299.5 and a
 * regular price of 1999. That makes it a test of wide numbers on the tag.
 */
function LargePicture() {
  // The default record is used only if the list is empty, so the fields read below exist in either
  // case.
  const [offer = LocalCarouselRec()] = exampleOffers(languageOf(currentLocale.value));
  return (
    <ProductImageWithPriceTag
      ImageUrl={offer.ProductUrl}
      TagType={offer.PriceTagTypeId}
      PromoPrice={offer.PromoPrice}
      RegularPrice={offer.RegularPrice}
      BottomLine={offer.TagBottomLine}
      Unit={offer.MarketingUnit}
      Novelty
    />
  );
}

/**
 * In seconds, like S2TimerSeconds. The second game gets 1.5 * 3600 = 5400, which also makes
 * S2ShowTimer true, while the first gets 0 and false. The seconds serve as the key as well, so two
 * games in the strip must not have the same number.
 */
const hour = 3600;

/** One game that is open, and one that opens in an hour and a half. */
const Games = () => (
  <OfferStrip title="Jolterama" rows={[0, 1.5 * hour]} Size={ProductCard_Size.large}>
    {(S2TimerSeconds) => (
      <li key={S2TimerSeconds}>
        <Jolterama
          IsJolterama2nd
          ListJ4YItem={LocalJ4yRec({ S2LocalTime: now(), S2TimerSeconds, S2ShowTimer: S2TimerSeconds > 0 })}
        />
      </li>
    )}
  </OfferStrip>
);

/**
 * The name is both the title of the strip and the key of its size, so a name that is not in
 * ProductCard_Size does not compile. A row with a SppId other than zero becomes a J4U_Spp card, as
 * the products of exampleOffers do with their SppId of 1. A row without one becomes a QorActions
 * card. Each branch converts the row to the record that its card takes.
 */
function Cards({ name }: { name: keyof typeof ProductCard_Size }) {
  const Size = ProductCard_Size[name];
  return (
    <OfferStrip title={name} rows={exampleOffers(languageOf(currentLocale.value))} Size={Size}>
      {(row) => (
        <li key={row.Id}>
          {row.SppId ? (
            <J4U_Spp Spp={toSppDetails(row)} Size={Size} />
          ) : (
            <QorActions Action={toActionDetails(row)} Size={Size} />
          )}
        </li>
      )}
    </OfferStrip>
  );
}
