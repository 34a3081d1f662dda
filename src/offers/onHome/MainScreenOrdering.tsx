import { useEffect } from 'preact/hooks';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { LocalCarouselHeader } from '../../phoneData/offers/LocalCarouselHeader.ts';
import { whenIdle } from '../../platform/whenIdle.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { sql } from '../../runtime/database/sql.ts';
import { loadView } from '../../runtime/navigation/screen.ts';
import { background } from '../../runtime/work/run.ts';
import { ActionPage, SppPage } from '../../screens/offers.ts';
import { firstFetch } from '../../sync/firstFetch.ts';
import { Section, type SectionProps } from './Section.tsx';
import { readOrder, usualOrder } from './sectionOrder.ts';

interface MainScreenOrderingProps extends SectionProps {
  /** The sections in the order that the back end sent last, as `MainPageOrder` keeps them. */
  MainScreenOrderJSON: string;
}

/** A tap on an offer is to open it at once. */
const loadOfferPages = () =>
  background('loadOfferPages', () => Promise.all([SppPage, ActionPage].map((page) => loadView(page))));

/**
 * What comes first in any case. Until the order is known, the others are not there: nothing changes places under the
 * shopper's eyes, or between a tap on an offer and the way back.
 */
const firstOfAll = usualOrder([]).slice(0, 1);

/** The home screen's offers: every list of them below the other, in the back end's order. */
export function MainScreenOrdering({ MainScreenOrderJSON, ...props }: MainScreenOrderingProps) {
  useEffect(() => whenIdle(loadOfferPages), []);
  const carousels = useData(() =>
    LocalCarouselHeader.rows({ orderBy: sql`${LocalCarouselHeader.column.Order}`, limit: 10 }),
  ).value;
  // The order comes with the carousels at the latest. The back end may have none.
  const isOrderToCome =
    firstFetch('SyncValidityCarousel', FeatureToggle.Carousels) === 'awaited' || !carousels;
  const order =
    readOrder(MainScreenOrderJSON) ??
    (isOrderToCome ? firstOfAll : usualOrder(carousels.map(({ CarouselId }) => CarouselId)));
  return (
    <div class="stack">
      {order.map((section) => (
        <Section key={`${section.MainPageOederTypeId} ${section.CarouselId}`} {...props} section={section} />
      ))}
    </div>
  );
}
