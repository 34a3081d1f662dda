import type { ComponentChildren, ImgHTMLAttributes } from 'preact';
import { useLostPicture } from '../../../components/pictures/useLostPicture.ts';
import type { LocalLeafletGalleryRec } from '../../../phoneData/leaflets/LocalLeafletGallery.ts';
import type { PictureKind } from '../../../sync/leaflets/pictureKinds.ts';
import { useStoredPicture } from './useStoredPicture.ts';

interface StoredPictureProps extends Pick<ImgHTMLAttributes, 'style' | 'loading' | 'decoding'> {
  page: LocalLeafletGalleryRec;
  kind: PictureKind;
  alt: string;
  /** Shown when the picture did not load. */
  children?: ComponentChildren;
}

/** A picture of a leaflet: from the phone, or from the server as long as the phone does not have it. */
export function StoredPicture({ page, kind, alt, children, ...picture }: StoredPictureProps) {
  const address = useStoredPicture(page, kind);
  const { isLost, lose } = useLostPicture(address);
  if (isLost) return children;
  return address ? <img {...picture} src={address} alt={alt} draggable={false} onError={lose} /> : null;
}
