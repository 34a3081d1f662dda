import { computed } from '@preact/signals-core';
import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type, say } from '../../runtime/work/feedback.ts';
import type { Draft } from '../drafts.ts';
import type { StripEvents } from './StripEvents.ts';

const t = texts({
  'pl-PL': { notDeleted: 'Nie udało się usunąć zdjęcia. Spróbuj ponownie.' },
  'en-001': { notDeleted: 'The photo could not be removed. Please try again.' },
});

/** The photos of a text that is being written, and how they follow what happens in the strip. */
export function attachedPhotos({ written, change, notePhotos, isUploading }: Draft) {
  const photos = computed(() => written.value.Photos);
  const areMissing = computed(() => written.value.ArePhotosMissing && !isUploading.value);
  let hasFailed = false;
  const forget = (ids: readonly number[]) => {
    const Photos = photos.peek().filter(({ Id }) => !ids.includes(Id));
    // The text may have been sent meanwhile, and its photos with it.
    if (Photos.length === photos.peek().length) return;
    change({ Photos });
    // Whoever has taken all of them out begins anew.
    if (!Photos.length) notePhotos(false);
  };
  const events = {
    OnFilesListUpdate: (_FileId, UploadedFilesList) => change({ Photos: [...UploadedFilesList] }),
    OnFileDelete: (FileId) => forget([FileId]),
    OnFilesListDelete: forget,
    IsNextButtonAvailable: (IsAvailable) => {
      if (!IsAvailable) hasFailed = false;
      // Noted from the start: the app may be closed before the end.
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
