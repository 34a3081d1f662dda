import { facility } from '../facility.ts';

/** Gives a picture as a JPEG that fits into a square of so many pixels. Rejects what is no picture. */
export type ShrinkPicture = (picture: Blob, side: number) => Promise<Blob>;

/** Drawn anew, a photo stands upright, and no longer tells where and when it was taken. */
const shrinkOnCanvas: ShrinkPicture = async (picture, side) => {
  const image = await createImageBitmap(picture);
  const scale = Math.min(1, side / Math.max(image.width, image.height));
  const canvas = new OffscreenCanvas(Math.ceil(image.width * scale), Math.ceil(image.height * scale));
  const context = canvas.getContext('2d');
  if (!context) throw new Error('this browser draws no pictures');
  // What was transparent would turn black.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.imageSmoothingQuality = 'high';
  context.drawImage(image, 0, 0, canvas.width, canvas.height);
  image.close();
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.6 });
};

export const pictureShrinker = facility<ShrinkPicture>('PictureShrinker', {
  native: async () => shrinkOnCanvas,
  browser: () => shrinkOnCanvas,
});
