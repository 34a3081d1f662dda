import type { UploadedFile } from './photoRecords.ts';

/** What the strip of photos tells its host, and asks it. */
export interface StripEvents {
  /** A photo was saved. The list holds it too. */
  OnFilesListUpdate?(FileId_Out: number, UploadedFilesList: readonly UploadedFile[]): unknown;
  OnFileDelete?(FileId: number): unknown;
  OnFilesListDelete?(FileIdsList: number[]): unknown;
  /** False while photos are on their way: whoever sends then would leave them behind. */
  IsNextButtonAvailable?(IsAvailable: boolean): unknown;
  OnUploadError?(FileName: string, FileSize: number, GenericErrorMessage: string): unknown;
  OnDeleteError?(): unknown;
  /** Whether a photo was sent with a text, which may have arrived. */
  isSent?(FileId: number): boolean;
}
