import { createModel, type ReadonlySignal } from '@preact/signals-core';
import { texts } from '../../runtime/values/texts.ts';
import { CommunicationException } from '../../runtime/work/exceptions.ts';
import { FeedbackMessage_Type, showFeedback } from '../../runtime/work/feedback.ts';
import { untilGone } from '../../runtime/work/untilGone.ts';
import { fileRemoval } from './fileRemoval.ts';
import { SaveImageFileByDataURL } from './photoCalls.ts';
import type { UploadedFile } from './photoRecords.ts';
import { preview } from './preview.ts';
import type { StripEvents } from './StripEvents.ts';

const t = texts({
  'pl-PL': {
    limit: ' Możesz dodać najwyżej 3 załączniki. ',
    notSaved: 'Nie udało się dodać zdjęcia. Spróbuj ponownie.',
  },
  'en-001': {
    limit: ' You cannot add more than 3 attachments. ',
    notSaved: 'The photo could not be added. Please try again.',
  },
});

export const mostFiles = 3;

/**
 * Up to three photos that go with a text. Each is saved at the back end as soon as it was picked. The host keeps the
 * list, and gets the events also after the strip has closed.
 */
export const AttachmentStrip = createModel(
  (UploadedFilesList: ReadonlySignal<readonly UploadedFile[]>, events: StripEvents) => {
    const left = untilGone();
    const startUploading = () => events.IsNextButtonAvailable?.(false);
    const endUploading = () => events.IsNextButtonAvailable?.(true);

    const OnFileUploadError = (FileName: string, FileSize: number, GenericErrorMessage: string) => {
      // A customer who has left the screen reads it beside the text when they come back.
      if (!left.aborted) showFeedback(GenericErrorMessage, FeedbackMessage_Type.Error);
      events.OnUploadError?.(FileName, FileSize, GenericErrorMessage);
    };

    /** Returns why the file was not taken, or an empty text. */
    const save = async (FileName: string, FileSize: number, DataURL: string) => {
      if (UploadedFilesList.peek().length >= mostFiles) return t.limit;
      // Made before the call: if it took time after it, another customer could sign in and get the photo.
      const Binary = await preview(DataURL);
      const { FileId, GenericResponse } = await SaveImageFileByDataURL({ DataURL, FileName, FileSize });
      if (GenericResponse.HasError || !FileId) return GenericResponse.ErrorMessage || t.notSaved;
      const file = { Name: FileName, Binary, Id: FileId, Size: FileSize };
      events.OnFilesListUpdate?.(FileId, [...UploadedFilesList.peek(), file]);
      return '';
    };

    const UploadFile = async (FileName: string, FileSize: number, DataURL: string) => {
      try {
        const reason = await save(FileName, FileSize, DataURL);
        if (reason) OnFileUploadError(FileName, FileSize, reason);
      } catch (failure) {
        if (failure instanceof CommunicationException)
          return OnFileUploadError(FileName, FileSize, t.notSaved);
        // A customer whose session has ended also reads later that a photo is missing.
        events.OnUploadError?.(FileName, FileSize, t.notSaved);
        throw failure;
      }
    };

    return {
      startUploading,
      endUploading,
      UploadFile,
      OnFileUploadError,
      ...fileRemoval(UploadedFilesList, events),
    };
  },
);
