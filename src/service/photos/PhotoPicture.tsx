import { useState } from 'preact/hooks';
import { Icon } from '../../components/icons/Icon.tsx';
import { usePictureAddress } from '../../components/pictures/usePictureAddress.ts';

interface PhotoPictureProps {
  content: Uint8Array;
  /** What it tells, where no text beside it does. */
  label?: string;
}

/** A picture from the back end, or a sign for a file that is none. */
export function PhotoPicture({ content, label }: PhotoPictureProps) {
  const address = usePictureAddress(content);
  const [broken, setBroken] = useState('');
  const isShown = address && address !== broken;
  return isShown ? (
    <img src={address} alt={label ?? ''} onError={() => setBroken(address)} />
  ) : (
    <Icon name="photo" label={label} />
  );
}
