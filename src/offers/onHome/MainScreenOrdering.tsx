import { useEffect } from 'preact/hooks';
import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { whenIdle } from '../../platform/whenIdle.ts';
import { loadView } from '../../runtime/navigation/screen.ts';
import { background } from '../../runtime/work/run.ts';
import { ActionPage, SppPage } from '../../screens/offers.ts';
import { Placeholders } from '../strips/OfferStrip.tsx';
import { Section, type SectionProps } from './Section.tsx';
import { useSectionOrder } from './sectionOrder.ts';

interface MainScreenOrderingProps extends SectionProps {
  /** The sections in the order that the back end sent last, as `MainPageOrder` keeps them. */
  MainScreenOrderJSON: string;
}

/** A tap on an offer is to open it at once. */
const loadOfferPages = () =>
  background('loadOfferPages', () => Promise.all([SppPage, ActionPage].map((page) => loadView(page))));

const Size = ProductCard_Size.largest;

/** Keeps the place of a list until it is known which one comes here. */
const AwaitedSection = () => (
  <div class="offer-strip">
    <header>
      <span class="skeleton" style={{ inlineSize: '180px', blockSize: '20px' }} />
    </header>
    <ul class={`offer-strip-tiles ${Size}`} aria-busy>
      <Placeholders Size={Size} />
    </ul>
  </div>
);

/** The home section's offers: every list of them below the other, in the back end's order. */
export function MainScreenOrdering({ MainScreenOrderJSON, ...props }: MainScreenOrderingProps) {
  useEffect(() => whenIdle(loadOfferPages), []);
  const order = useSectionOrder(MainScreenOrderJSON);
  return (
    <div class="stack">
      {order ? (
        order.map((section) => (
          <Section
            key={`${section.MainPageOederTypeId} ${section.CarouselId}`}
            {...props}
            section={section}
          />
        ))
      ) : (
        // Two fill a display, so that nothing on it moves when the lists come.
        <>
          <AwaitedSection />
          <AwaitedSection />
        </>
      )}
    </div>
  );
}
