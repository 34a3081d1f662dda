/*
 * Shows whole offer pages: one for a product, two designs for a promotion with the page of an
 * offer that is over, and a list. The product page takes its offer from the phone's table, so the
 * example database must be open and filled before it. The promotions are built in memory for the
 * current language and need no rows.
 */
import { promotionOffer } from '../../backend/offers/promotionOffer.ts';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { languageOf } from '../../src/model/configuration/Language.ts';
import { OfferTypePage } from '../../src/model/offers/OfferTypePage.ts';
import { toActionDetails } from '../../src/offers/details/ActionDetailsRec.ts';
import { ProductListMayInterestYou } from '../../src/offers/lists/ProductListMayInterestYou.tsx';
import { ActionPromotion_Hybrid } from '../../src/offers/pages/ActionPromotion_Hybrid.tsx';
import { ActionPromotion_Image } from '../../src/offers/pages/ActionPromotion_Image.tsx';
import { OfferGone } from '../../src/offers/pages/OfferGone.tsx';
import { SppPage } from '../../src/offers/pages/SppPage.tsx';
import { LocalJ4y, LocalJ4yRec } from '../../src/phoneData/offers/LocalJ4y.ts';
import { useData } from '../../src/runtime/calls/useData.ts';
import { currentLocale } from '../../src/runtime/values/texts.ts';
import { thisWeek } from './exampleOffers.ts';
import { switchOn } from './switchOn.ts';

export function OfferPage() {
  switchOn('OmnibusNewEnabled');
  // The value can be undefined, so the next line falls back to an empty list. The offer is then
  // undefined too, as it is when no row is a novelty, and nothing is drawn until there is a row to
  // take SppId from.
  const offers = useData(() => LocalJ4y.rows({ where: { IsNovelty: true }, limit: 1 }));
  const [offer] = offers.value ?? [];
  return offer ? <SppPage SppId={offer.SppId} Type={OfferTypePage.J4y} IsOpenFromHome /> : null;
}

/** Both designs, and what is shown in place of an offer that is over. */
export function Promotions() {
  const language = languageOf(currentLocale.value);
  // The order of the names decides the design: snacks go to the hybrid page and vegetables to the
  // one with an image.
  const [hybrid, image] = (['snacks', 'vegetables'] as const).map((name) =>
    toActionDetails(LocalJ4yRec(promotionOffer(name, thisWeek, language))),
  );
  return (
    <Layout_Zivrana title="ActionPromotion">
      {hybrid && <ActionPromotion_Hybrid Action={hybrid} />}
      <div style={{ marginBlockStart: 'var(--space-l)' }}>
        {image && <ActionPromotion_Image Action={image} />}
      </div>
      <OfferGone />
    </Layout_Zivrana>
  );
}

export function ListOfOffers() {
  switchOn('OmnibusNewEnabled');
  return <ProductListMayInterestYou />;
}
