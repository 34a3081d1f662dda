import { usePictureAddress } from './usePictureAddress.ts';

/** The badge of a new product as the back end sends it. */
export function Novelty2({ data }: { data: Uint8Array }) {
  const address = usePictureAddress(data);
  return <div class="novelty">{address && <img src={address} alt="" />}</div>;
}
