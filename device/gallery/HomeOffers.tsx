/*
 * Shows the offers of the home screen, laid out in the order that the example back end gives. The
 * two exhibits differ only in their switches and share Offers, which writes the latest event at
 * the bottom of the page.
 */
import { useSignal } from '@preact/signals';
import { homePageOrder } from '../../backend/offers/homePageOrder.ts';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { MainScreenOrdering } from '../../src/offers/onHome/MainScreenOrdering.tsx';
import { texts } from '../../src/runtime/values/texts.ts';
import { mainPageOrderText } from '../../src/sync/rows/Set_Client_MainPageOrder.ts';
import { switchOn } from './switchOn.ts';

const t = texts({ 'pl-PL': { title: 'Okazje' }, 'en-001': { title: 'Offers' } });

/**
 * The switches are set before Offers is rendered, so that the cards can find them at their first
 * rendering.
 */
export function HomeOffers() {
  switchOn('Carousels', 'OmnibusNewEnabled', 'OneSizeOfAllCards');
  return <Offers />;
}

/**
 * Leaves out OneSizeOfAllCards and is otherwise the same as HomeOffers.
 */
export function HomeOffersOfManySizes() {
  switchOn('Carousels', 'OmnibusNewEnabled');
  return <Offers />;
}

function Offers() {
  const heard = useSignal('');
  const tell =
    (event: string) =>
    (...details: unknown[]) => {
      // Names a detail by its Name if it has one and otherwise by its text: an object with the
      // Name Milk gives Milk, 5 gives 5, and null gives null, thanks to the ?. before Name.
      const told = details.map((one) => (one as { Name?: string })?.Name ?? String(one));
      heard.value = [event, ...told].join(' ');
      return undefined;
    };
  return (
    <Layout_Zivrana title={t.title} bottom={<output class="hint">{heard}</output>}>
      <MainScreenOrdering
        MainScreenOrderJSON={mainPageOrderText(homePageOrder)}
        J4UCardClick={tell('J4UCardClick')}
        J4USpecialClick={tell('J4USpecialClick')}
        J4UShowAll={tell('J4UShowAll')}
        J4UTimerEnd={tell('J4UTimerEnd')}
        QormClick={tell('QormClick')}
        QormShowAll={tell('QormShowAll')}
        CarouselMainImageClick={tell('CarouselMainImageClick')}
        CarouselShowAll={tell('CarouselShowAll')}
        CarouselShowDetails={tell('CarouselShowDetails')}
        LeafletSelected={tell('LeafletSelected')}
      />
    </Layout_Zivrana>
  );
}
