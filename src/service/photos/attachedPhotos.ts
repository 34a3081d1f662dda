import { signal } from '@preact/signals-core';
import type { UploadedFile } from './photoRecords.ts';
import type { StripEvents } from './StripEvents.ts';

/** The photos of a text that is being written, as its host keeps them: the same ones that the strip shows. */
export function attachedPhotos(kept: readonly UploadedFile[] = []) {
  const photos = signal(kept);
  const isUploading = signal(false);
  const events = {
    OnFilesListUpdate: (_FileId, UploadedFilesList) => {
      photos.value = UploadedFilesList;
    },
    OnFileDelete: (FileId) => {
      photos.value = photos.value.filter(({ Id }) => Id !== FileId);
    },
    OnFilesListDelete: () => {
      photos.value = [];
    },
    IsNextButtonAvailable: (IsAvailable) => {
      isUploading.value = !IsAvailable;
    },
  } satisfies StripEvents;
  return { photos, isUploading, events };
}
