import { TryAgain } from '../../../components/messages/TryAgain.tsx';
import { tryPicturesAgain } from '../../../components/pictures/useLostPicture.ts';
import type { LocalLeafletGalleryRec } from '../../../phoneData/leaflets/LocalLeafletGallery.ts';
import { isOnline } from '../../../platform/network.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { pictureKinds } from '../../../sync/leaflets/pictureKinds.ts';
import { type PageZoom, wholePage } from './pageZoom.ts';
import { StoredPicture } from './StoredPicture.tsx';

const t = texts({
  'pl-PL': {
    page: (number: number) => `Strona ${number}`,
    missing: 'Tej strony nie ma jeszcze w telefonie. Pojawi się, gdy będzie połączenie.',
    failed: 'Nie udało się pobrać tej strony.',
  },
  'en-001': {
    page: (number) => `Page ${number}`,
    missing: 'This page is not on your phone yet. It will appear once you are online.',
    failed: 'This page could not be loaded.',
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
  const { scale, x, y } = zoom ?? wholePage;
  const transform = scale > 1 ? `translate(${100 * x}%, ${100 * y}%) scale(${scale})` : '';
  return (
    <li style={{ '--own-place': place }} aria-current={zoom && 'page'} aria-hidden={!zoom}>
      <StoredPicture page={page} kind={pictureKinds.page} alt={t.page(number)} style={{ transform }}>
        {isOnline.value ? (
          <TryAgain again={tryPicturesAgain}>{t.failed}</TryAgain>
        ) : (
          <p class="hint">{t.missing}</p>
        )}
      </StoredPicture>
    </li>
  );
}
