import { remembered } from '../remembered.ts';

/** A photo that a customer has sent. Its name is only shown, and never used as a path. */
export interface Photo {
  id: number;
  customerId: number;
  name: string;
  type: string;
  /** In Base64. */
  content: string;
}

const photos = remembered<Photo[]>('photos', () => []);
/** Stored, so that the id of a deleted photo is never used again. */
const lastId = remembered('last photo', () => 0);
const mostBytes = 5 * 1024 * 1024;
const form = /^data:(image\/(?:jpeg|png));base64,([A-Za-z0-9+/]+={0,2})$/;

/** Undefined when the file is no picture, or too large. */
export function savePhoto(customerId: number, name: string, dataUrl: string): Photo | undefined {
  const [, type, content] = form.exec(dataUrl) ?? [];
  if (!type || !content || content.length * 0.75 > mostBytes) return undefined;
  const id = Math.max(lastId.value, ...photos.value.map((photo) => photo.id)) + 1;
  lastId.value = id;
  const photo = { id, customerId, name, type, content };
  photos.value.push(photo);
  return photo;
}

/** The photos with these ids, in their order. Other customers' photos are left out. */
export const photosOf = (customerId: number, ids: readonly number[]): Photo[] =>
  ids.flatMap((id) => photos.value.find((photo) => photo.id === id && photo.customerId === customerId) ?? []);

/** Deletes only the customer's own photos. Ids that are gone already are ignored. */
export function deletePhotos(customerId: number, ids: readonly number[]): void {
  const own = photosOf(customerId, ids);
  photos.value = photos.value.filter((photo) => !own.includes(photo));
}
