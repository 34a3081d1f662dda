import { useEffect, useRef } from 'preact/hooks';
import type { LocalLeafletGalleryRec } from '../../../phoneData/leaflets/LocalLeafletGallery.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { pictureKinds } from '../../../sync/leaflets/pictureKinds.ts';
import { StoredPicture } from './StoredPicture.tsx';

const t = texts({
  'pl-PL': { show: (number: number) => `Pokaż stronę ${number}` },
  'en-001': { show: (number: number) => `Show page ${number}` },
});

interface LeafletThumbnailsProps {
  pages: readonly LocalLeafletGalleryRec[];
  /** The page on show, counted from 0. */
  at: number;
  onShow(page: number): void;
}

/** A strip with a thumbnail of each page. The one in its middle is on show. */
export function LeafletThumbnails({ pages, at, onShow }: LeafletThumbnailsProps) {
  const strip = useRef<HTMLUListElement>(null);
  /** The shopper is scrolling the strip. When it stops, the thumbnail in its middle is the page to show. */
  const isScrolled = useRef(false);
  const isOpening = useRef(true);

  useEffect(() => {
    const list = strip.current;
    const thumbnail = list?.children[at] as HTMLElement | undefined;
    if (!list || !thumbnail) return;
    const left = thumbnail.offsetLeft + (thumbnail.offsetWidth - list.clientWidth) / 2;
    list.scrollTo({ left, behavior: isOpening.current ? 'instant' : 'smooth' });
    isOpening.current = false;
  }, [at]);

  const showMiddle = () => {
    const list = strip.current;
    if (!list || !isScrolled.current) return;
    isScrolled.current = false;
    const middle = list.scrollLeft + list.clientWidth / 2;
    const thumbnails = [...list.children] as HTMLElement[];
    const page = thumbnails.findIndex(({ offsetLeft, offsetWidth }) => offsetLeft + offsetWidth >= middle);
    if (page >= 0) onShow(page);
  };
  const noteScrolling = () => {
    isScrolled.current = true;
  };
  const still = useRef(0);
  const waitForStillness = () => {
    clearTimeout(still.current);
    still.current = window.setTimeout(showMiddle, 150);
  };
  return (
    <ul
      class="leaflet-thumbnails"
      ref={strip}
      onTouchMove={noteScrolling}
      onWheel={noteScrolling}
      onScrollEnd={showMiddle}
      // iPhones tell of the end only since iOS 26.2.
      onScroll={'onscrollend' in window ? undefined : waitForStillness}
    >
      {pages.map((page, index) => (
        <li key={page.Id}>
          <button
            type="button"
            aria-label={t.show(index + 1)}
            aria-current={index === at ? 'page' : undefined}
            onClick={() => onShow(index)}
          >
            <StoredPicture page={page} kind={pictureKinds.thumbnail} alt="" loading="lazy" decoding="async" />
          </button>
        </li>
      ))}
    </ul>
  );
}
