import { remembered } from '../remembered.ts';

/** A photo that a customer has sent. Its name is only shown, and never leads to a file. */
export interface Photo {
  id: number;
  customerId: number;
  name: string;
  type: string;
  /** In Base64. */
  content: string;
}

const photos = remembered<Photo[]>('photos', () => []);
/** The id of one that was deleted is never given again. */
const lastId = remembered('last photo', () => 0);
const mostBytes = 5 * 1024 * 1024;
const form = /^data:(image\/(?:jpeg|png));base64,([A-Za-z0-9+/]+={0,2})$/;

/** Undefined for what is no picture, or a too large one. */
export function savePhoto(customerId: number, name: string, dataUrl: string): Photo | undefined {
  const [, type, content] = form.exec(dataUrl) ?? [];
  if (!type || !content || content.length * 0.75 > mostBytes) return undefined;
  const id = Math.max(lastId.value, ...photos.value.map((photo) => photo.id)) + 1;
  lastId.value = id;
  const photo = { id, customerId, name, type, content };
  photos.value.push(photo);
  return photo;
}

/** Those of the customer's own photos that have these ids, in the order of the ids. */
export const photosOf = (customerId: number, ids: readonly number[]): Photo[] =>
  ids.flatMap((id) => photos.value.find((photo) => photo.id === id && photo.customerId === customerId) ?? []);

/** Only the customer's own. Those that are already gone are no fault. */
export function deletePhotos(customerId: number, ids: readonly number[]): void {
  const own = photosOf(customerId, ids);
  photos.value = photos.value.filter((photo) => !own.includes(photo));
}
