import { createModel, signal } from '@preact/signals-core';
import { texts } from '../../runtime/values/texts.ts';
import { CommunicationException } from '../../runtime/work/exceptions.ts';
import { FeedbackMessage_Type, showFeedback } from '../../runtime/work/feedback.ts';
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

/** Up to three photos that go with a text. Each is saved on the back end as soon as it was picked. */
export const AttachmentStrip = createModel(
  (UploadedFilesList2: readonly UploadedFile[], events: StripEvents) => {
    const UploadedFilesList = signal(UploadedFilesList2);
    const ShowLoading = signal(false);
    let filesDone = 0;

    const OnStartFileUploading = () => {
      filesDone = 0;
      ShowLoading.value = true;
      events.IsNextButtonAvailable?.(false);
    };

    /** The upload is over with the last file of the pick, whatever has become of them. */
    const settle = (NumberOfFilesToUpload: number) => {
      filesDone += 1;
      if (filesDone < NumberOfFilesToUpload) return;
      ShowLoading.value = false;
      events.IsNextButtonAvailable?.(true);
    };

    const refuse = (FileName: string, FileSize: number, reason: string) => {
      showFeedback(reason, FeedbackMessage_Type.Error);
      events.OnUploadError?.(FileName, FileSize, reason);
    };

    /** Gives the reason when the file was not taken. */
    const save = async (FileName: string, FileSize: number, DataURL: string) => {
      if (UploadedFilesList.peek().length >= mostFiles) return t.limit;
      const { FileId, GenericResponse } = await SaveImageFileByDataURL({ DataURL, FileName, FileSize });
      if (GenericResponse.HasError || !FileId) return GenericResponse.ErrorMessage || t.notSaved;
      const file = { Name: FileName, Binary: await preview(DataURL), Id: FileId, Size: FileSize };
      UploadedFilesList.value = [...UploadedFilesList.peek(), file];
      events.OnFilesListUpdate?.(FileId, UploadedFilesList.peek());
      return '';
    };

    const UploadFile = async (
      FileName: string,
      FileSize: number,
      DataURL: string,
      NumberOfFilesToUpload: number,
    ) => {
      try {
        const reason = await save(FileName, FileSize, DataURL);
        if (reason) refuse(FileName, FileSize, reason);
      } catch (failure) {
        if (!(failure instanceof CommunicationException)) throw failure;
        refuse(FileName, FileSize, t.notSaved);
      } finally {
        settle(NumberOfFilesToUpload);
      }
    };

    const OnFileUploadError = (
      FileName: string,
      FileSize: number,
      GenericErrorMessage: string,
      NumberOfFilesToUpload: number,
    ) => {
      refuse(FileName, FileSize, GenericErrorMessage);
      settle(NumberOfFilesToUpload);
    };

    return {
      UploadedFilesList,
      ShowLoading,
      OnStartFileUploading,
      UploadFile,
      OnFileUploadError,
      ...fileRemoval(UploadedFilesList, events),
    };
  },
);
