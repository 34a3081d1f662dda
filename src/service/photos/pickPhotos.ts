import { type Limits, preparePhoto, UnfitPhoto } from './preparePhoto.ts';

/** What both pickers tell the strip. */
export interface PickerEvents {
  OnUploadStart(): unknown;
  OnFileUpload(
    FileName: string,
    FileSize: number,
    DataURL: string,
    NumberOfFilesToUpload: number,
  ): Promise<void>;
  OnFileUploadError(
    FileName: string,
    FileSize: number,
    GenericErrorMessage: string,
    NumberOfFilesToUpload: number,
  ): unknown;
}

/** Hands picked files on, one after the other. */
export async function pickPhotos(
  files: readonly File[],
  limits: Limits,
  events: PickerEvents,
): Promise<void> {
  events.OnUploadStart();
  for (const file of files) {
    // A photo leaves as a JPEG, whatever it was.
    const FileName = file.name.replace(/(\.\w+)?$/, '.jpg');
    try {
      const { FileSize, DataURL } = await preparePhoto(file, limits);
      await events.OnFileUpload(FileName, FileSize, DataURL, files.length);
    } catch (failure) {
      if (!(failure instanceof UnfitPhoto)) throw failure;
      events.OnFileUploadError(file.name, file.size, failure.message, files.length);
    }
  }
}
