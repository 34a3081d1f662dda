import { type Limits, preparePhoto, UnfitPhoto } from './preparePhoto.ts';

/** What both pickers tell the strip. */
export interface PickerEvents {
  OnUploadStart(): unknown;
  OnFileUpload(FileName: string, FileSize: number, DataURL: string): Promise<void>;
  OnFileUploadError(FileName: string, FileSize: number, GenericErrorMessage: string): unknown;
  /** Comes after the last file, also when files have failed. */
  OnUploadEnd(): unknown;
}

/** Prepares the picked files and uploads them, one after the other. */
export async function pickPhotos(
  files: readonly File[],
  limits: Limits,
  events: PickerEvents,
): Promise<void> {
  events.OnUploadStart();
  try {
    for (const file of files) await pickPhoto(file, limits, events);
  } finally {
    events.OnUploadEnd();
  }
}

async function pickPhoto(file: File, limits: Limits, events: PickerEvents): Promise<void> {
  // Every photo is sent as a JPEG.
  const FileName = file.name.replace(/(\.\w+)?$/, '.jpg');
  try {
    const { FileSize, DataURL } = await preparePhoto(file, limits);
    await events.OnFileUpload(FileName, FileSize, DataURL);
  } catch (failure) {
    if (!(failure instanceof UnfitPhoto)) throw failure;
    events.OnFileUploadError(file.name, file.size, failure.message);
  }
}
