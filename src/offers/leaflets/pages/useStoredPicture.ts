import { useEffect, useState } from 'preact/hooks';
import { fileStore } from '../../../platform/files/files.ts';
import { background } from '../../../runtime/work/run.ts';
import type { LocalLeafletGalleryRec } from '../../../store/leaflets/LocalLeafletGallery.ts';
import { noteLostPicture, type PictureKind, pictureFile } from '../../../sync/leaflets/pictureKinds.ts';

/** An address for a picture of a leaflet: of its file on the phone, or, until it is there, where it comes from. */
export function useStoredPicture(page: LocalLeafletGalleryRec, kind: PictureKind): string {
  const [address, setAddress] = useState('');
  const url = page[kind.address];
  const file = page[kind.isStored] && pictureFile(page, kind);
  useEffect(() => {
    if (!file) return setAddress(url);
    let made = '';
    let isGone = false;
    background('leaflet picture', async () => {
      const content = await (await fileStore())?.read(file);
      if (isGone) return;
      if (!content) {
        setAddress(url);
        return noteLostPicture(page, kind);
      }
      made = URL.createObjectURL(content);
      setAddress(made);
    });
    return () => {
      isGone = true;
      URL.revokeObjectURL(made);
    };
  }, [url, file]);
  return address;
}
