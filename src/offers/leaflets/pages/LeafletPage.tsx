import { useLostPicture } from '../../../components/pictures/useLostPicture.ts';
import { texts } from '../../../runtime/values/texts.ts';
import type { LocalLeafletGalleryRec } from '../../../store/leaflets/LocalLeafletGallery.ts';
import { pictureKinds } from '../../../sync/leaflets/pictureKinds.ts';
import type { PageZoom } from './pageZoom.ts';
import { useStoredPicture } from './useStoredPicture.ts';

const t = texts({
  'pl-PL': {
    page: (number: number) => `Strona ${number}`,
    missing: 'Tej strony nie ma jeszcze w telefonie. Pojawi się, gdy będzie połączenie.',
  },
  'en-001': {
    page: (number) => `Page ${number}`,
    missing: 'This page is not on your phone yet. It will appear once you are online.',
  },
});

interface LeafletPageProps {
  page: LocalLeafletGalleryRec;
  number: number;
  /** Where it stands in the row of pages. */
  place: number;
  /** Only the page on show has one. */
  zoom?: PageZoom;
}

export function LeafletPage({ page, number, place, zoom }: LeafletPageProps) {
  const address = useStoredPicture(page, pictureKinds.page);
  const { isLost, lose } = useLostPicture();
  const transform = zoom && zoom.scale > 1 ? `translate(${zoom.x}px, ${zoom.y}px) scale(${zoom.scale})` : '';
  return (
    <li style={{ '--own-place': place }} aria-current={zoom && 'page'} aria-hidden={!zoom}>
      {address && !isLost && (
        <img src={address} alt={t.page(number)} draggable={false} style={{ transform }} onError={lose} />
      )}
      {isLost && <p class="hint">{t.missing}</p>}
    </li>
  );
}
