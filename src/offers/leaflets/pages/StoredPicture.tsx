import type { ComponentChildren, ImgHTMLAttributes } from 'preact';
import { useLostPicture } from '../../../components/pictures/useLostPicture.ts';
import type { LocalLeafletGalleryRec } from '../../../store/leaflets/LocalLeafletGallery.ts';
import type { PictureKind } from '../../../sync/leaflets/pictureKinds.ts';
import { useStoredPicture } from './useStoredPicture.ts';

interface PictureProps extends Pick<ImgHTMLAttributes, 'style' | 'loading' | 'decoding'> {
  alt: string;
  /** Stands there when it did not come. */
  children?: ComponentChildren;
}

interface StoredPictureProps extends PictureProps {
  page: LocalLeafletGalleryRec;
  kind: PictureKind;
}

/** A picture of a leaflet, from the phone or from where it comes. */
export function StoredPicture({ page, kind, ...props }: StoredPictureProps) {
  const address = useStoredPicture(page, kind);
  // What was lost on the way may be on the phone since then.
  return address ? <Picture key={address} address={address} {...props} /> : null;
}

function Picture({ address, alt, children, ...picture }: PictureProps & { address: string }) {
  const { isLost, lose } = useLostPicture();
  return isLost ? children : <img {...picture} src={address} alt={alt} draggable={false} onError={lose} />;
}
