import { PictureOfBytes } from './PictureOfBytes.tsx';

/** The badge of a new product, as a picture from the back end. */
export const Novelty2 = ({ data }: { data: Uint8Array }) => (
  <div class="novelty">
    <PictureOfBytes data={data} />
  </div>
);
