import { useState } from 'preact/hooks';
import type { LocalLeafletGalleryRec } from '../../../phoneData/leaflets/LocalLeafletGallery.ts';
import { fileStore } from '../../../platform/files/files.ts';
import { useWork } from '../../../runtime/work/useWork.ts';
import { noteLostPicture, type PictureKind, pictureFile } from '../../../sync/leaflets/pictureKinds.ts';

/** An address for a picture of a leaflet: of its file on the phone, or, until it is there, where it comes from. */
export function useStoredPicture(page: LocalLeafletGalleryRec, kind: PictureKind): string {
  const [address, setAddress] = useState('');
  const url = page[kind.address];
  const file = page[kind.isStored] && pictureFile(page, kind);
  const read = async (left: AbortSignal) => {
    if (!file) return setAddress(url);
    const content = await (await fileStore())?.read(file);
    if (left.aborted) return;
    if (!content) {
      setAddress(url);
      return noteLostPicture(page, kind);
    }
    const made = URL.createObjectURL(content);
    left.addEventListener('abort', () => URL.revokeObjectURL(made));
    setAddress(made);
  };
  useWork('leaflet picture', read, [url, file]);
  return address;
}
