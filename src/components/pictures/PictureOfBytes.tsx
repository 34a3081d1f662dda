import { usePictureAddress } from './usePictureAddress.ts';

/** A picture that is stored as bytes, and so needs no connection. */
export function PictureOfBytes({ data }: { data: Uint8Array }) {
  const address = usePictureAddress(data);
  return address && <img src={address} alt="" />;
}
