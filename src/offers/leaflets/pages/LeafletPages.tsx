import { useMemo, useRef } from 'preact/hooks';
import type { LocalLeafletGalleryRec } from '../../../phoneData/leaflets/LocalLeafletGallery.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { LeafletPage } from './LeafletPage.tsx';
import type { LeafletReaderModel } from './LeafletReader.ts';
import { pageTouches } from './pageTouches.ts';

const t = texts({
  'pl-PL': { pages: 'Strony gazetki' },
  'en-001': { pages: 'Pages of the leaflet' },
});

interface LeafletPagesProps {
  pages: readonly LocalLeafletGalleryRec[];
  reader: LeafletReaderModel;
  /** Pages fade into each other instead of sliding. */
  isFading: boolean;
}

const turns: Record<string, 1 | -1> = { ArrowLeft: -1, ArrowRight: 1 };

/** The page on show, which the shopper turns and enlarges with their fingers. */
export function LeafletPages({ pages, reader, isFading }: LeafletPagesProps) {
  const frame = useRef<HTMLElement>(null);
  const touches = useMemo(
    () =>
      pageTouches(reader, (distance) => {
        frame.current?.style.setProperty('--aside', `${distance}px`);
        frame.current?.toggleAttribute('data-drawn', distance !== 0);
      }),
    [reader],
  );
  const place = reader.place.value;
  return (
    <section
      class="leaflet-pages"
      aria-label={t.pages}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys turn the pages.
      tabIndex={0}
      ref={frame}
      data-jump={reader.isJump.value || undefined}
      data-fading={isFading || undefined}
      style={{ '--place': place }}
      onKeyDown={({ key }) => turns[key] && reader.turn(turns[key])}
      {...touches}
    >
      <ul>
        {reader.near.value.map((near) => {
          const page = pages[near.page];
          const isOnShow = near.place === place;
          return (
            page && (
              <LeafletPage
                key={near.place}
                page={page}
                number={near.page + 1}
                place={near.place}
                zoom={isOnShow ? reader.zoom.value : undefined}
              />
            )
          );
        })}
      </ul>
    </section>
  );
}
