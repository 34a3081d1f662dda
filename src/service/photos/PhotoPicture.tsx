import { useState } from 'preact/hooks';
import { Icon } from '../../components/icons/Icon.tsx';
import { usePictureAddress } from '../../components/pictures/usePictureAddress.ts';

interface PhotoPictureProps {
  content: Uint8Array;
  /** For screen readers, unless a text beside it names the photo. */
  label?: string;
}

/** A photo, or an icon when the file is no picture. */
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
