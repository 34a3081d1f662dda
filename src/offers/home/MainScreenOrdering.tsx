import { useEffect } from 'preact/hooks';
import type { MainScreenOrderRec } from '../../model/offers/MainScreenOrderRec.ts';
import { whenIdle } from '../../platform/whenIdle.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { sql } from '../../runtime/database/sql.ts';
import { loadView } from '../../runtime/navigation/screen.ts';
import { background } from '../../runtime/work/run.ts';
import { ActionPage, SppPage } from '../../screens/offers.ts';
import { LocalCarouselHeader } from '../../store/offers/LocalCarouselHeader.ts';
import { Section, type SectionProps } from './Section.tsx';
import { readOrder, usualOrder } from './sectionOrder.ts';

interface MainScreenOrderingProps extends SectionProps {
  /** The sections in the order that the back end sent last, as `MainPageOrder` keeps them. */
  MainScreenOrderJSON: string;
}

/** A tap on an offer is to open it at once. */
const loadOfferPages = () =>
  background('loadOfferPages', () => Promise.all([SppPage, ActionPage].map((page) => loadView(page))));

/** The home screen's offers: every list of them below the other, in the back end's order. */
export function MainScreenOrdering(props: MainScreenOrderingProps) {
  useEffect(() => whenIdle(loadOfferPages), []);
  // The order comes with the carousels at the latest. Until then only what comes first in any case is there: nothing
  // changes places under the shopper's eyes, or between a tap on an offer and the way back.
  const first = props.IsSyncrhnisationInProgressCarousel ? usualOrder([]).slice(0, 1) : undefined;
  const order = readOrder(props.MainScreenOrderJSON) ?? first;
  return order ? <Sections {...props} order={order} /> : <UsualSections {...props} />;
}

/** Before the back end has sent an order. */
function UsualSections(props: MainScreenOrderingProps) {
  const GetLocalCarouselHeaders = useData(() =>
    LocalCarouselHeader.rows({ orderBy: sql`${LocalCarouselHeader.column.Order}`, limit: 10 }),
  );
  const carousels = GetLocalCarouselHeaders.value ?? [];
  return <Sections {...props} order={usualOrder(carousels.map(({ CarouselId }) => CarouselId))} />;
}

const Sections = ({ order, ...props }: MainScreenOrderingProps & { order: MainScreenOrderRec[] }) => (
  <div class="stack">
    {order.map((section) => (
      <Section key={`${section.MainPageOederTypeId} ${section.CarouselId}`} {...props} section={section} />
    ))}
  </div>
);
