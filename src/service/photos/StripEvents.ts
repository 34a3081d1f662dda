import type { UploadedFile } from './photoRecords.ts';

/** What the strip of photos tells its host, and what it asks. */
export interface StripEvents {
  /** A photo was saved. The list holds it too. */
  OnFilesListUpdate?(FileId_Out: number, UploadedFilesList: readonly UploadedFile[]): unknown;
  OnFileDelete?(FileId: number): unknown;
  OnFilesListDelete?(FileIdsList: number[]): unknown;
  /** `false` while photos are being uploaded: a text that is sent then would go without them. */
  IsNextButtonAvailable?(IsAvailable: boolean): unknown;
  OnUploadError?(FileName: string, FileSize: number, GenericErrorMessage: string): unknown;
  OnDeleteError?(): unknown;
  /** Whether the photo belongs to a text that was sent, and may have arrived. */
  isSent?(FileId: number): boolean;
}
