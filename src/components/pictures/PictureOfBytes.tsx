import { usePictureAddress } from './usePictureAddress.ts';

/** A picture that the phone has as bytes, so that it shows without a connection too. */
export function PictureOfBytes({ data }: { data: Uint8Array }) {
  const address = usePictureAddress(data);
  return address && <img src={address} alt="" />;
}
