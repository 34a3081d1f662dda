import { computed } from '@preact/signals-core';
import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type, say } from '../../runtime/work/feedback.ts';
import type { Draft } from '../drafts.ts';
import type { StripEvents } from './StripEvents.ts';

const t = texts({
  'pl-PL': { notDeleted: 'Nie udało się usunąć zdjęcia. Spróbuj ponownie.' },
  'en-001': { notDeleted: 'The photo could not be removed. Please try again.' },
});

/** The photos of a draft, and the event handlers with which the strip changes them. */
export function attachedPhotos({ written, change, notePhotos, isUploading }: Draft) {
  const photos = computed(() => written.value.Photos);
  const areMissing = computed(() => written.value.ArePhotosMissing && !isUploading.value);
  let hasFailed = false;
  const forget = (ids: readonly number[]) => {
    const Photos = photos.peek().filter(({ Id }) => !ids.includes(Id));
    // The draft may have been sent meanwhile, with its photos.
    if (Photos.length === photos.peek().length) return;
    change({ Photos });
    // Once the customer has removed all photos, none counts as missing any more.
    if (!Photos.length) notePhotos(false);
  };
  const events = {
    OnFilesListUpdate: (_FileId, UploadedFilesList) => change({ Photos: [...UploadedFilesList] }),
    OnFileDelete: (FileId) => forget([FileId]),
    OnFilesListDelete: forget,
    IsNextButtonAvailable: (IsAvailable) => {
      if (!IsAvailable) hasFailed = false;
      // They count as missing from the start of the upload, because the app may be closed before its end.
      if (!hasFailed) notePhotos(!IsAvailable);
      isUploading.value = !IsAvailable;
    },
    OnUploadError: () => {
      hasFailed = true;
    },
    isSent: (FileId) => written.peek().Attempts.some(({ ImagesIds }) => ImagesIds.includes(FileId)),
    OnDeleteError: () => say(t.notDeleted, FeedbackMessage_Type.Error),
  } satisfies StripEvents;
  return { photos, areMissing, isUploading, events };
}
