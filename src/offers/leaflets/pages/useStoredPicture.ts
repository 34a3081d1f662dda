import { useEffect, useState } from 'preact/hooks';
import { fileStore } from '../../../platform/files/files.ts';
import { background } from '../../../runtime/work/failures.ts';

/** An address for a picture of a leaflet: of its file on the phone, or, until it is there, where it comes from. */
export function useStoredPicture(url: string, isStored: boolean): string {
  const [address, setAddress] = useState('');
  useEffect(() => {
    if (!isStored) return setAddress(url);
    let made = '';
    let isGone = false;
    background('leaflet picture', async () => {
      const content = await (await fileStore())?.read(url);
      if (isGone) return;
      // The phone may have made room by deleting it.
      if (!content) return setAddress(url);
      made = URL.createObjectURL(content);
      setAddress(made);
    });
    return () => {
      isGone = true;
      URL.revokeObjectURL(made);
    };
  }, [url, isStored]);
  return address;
}
