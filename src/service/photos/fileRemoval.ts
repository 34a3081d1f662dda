import type { Signal } from '@preact/signals-core';
import { DeleteImageFile, DeleteMultipleImageFiles } from './photoCalls.ts';
import type { GenericResponseRec, UploadedFile } from './photoRecords.ts';
import type { StripEvents } from './StripEvents.ts';

type Answer = { GenericResponse: GenericResponseRec };

/** Takes files out of a strip, once the back end has deleted them. */
export function fileRemoval(UploadedFilesList: Signal<readonly UploadedFile[]>, events: StripEvents) {
  let isRemoving = false;

  /** One at a time: a second tap on a sign would delete again what is on its way out. */
  const remove = async (ids: number[], ask: () => Promise<Answer>, tell: () => unknown) => {
    if (isRemoving) return;
    isRemoving = true;
    try {
      const { GenericResponse } = await ask();
      if (GenericResponse.HasError) return events.OnDeleteError?.();
      tell();
      UploadedFilesList.value = UploadedFilesList.peek().filter(({ Id }) => !ids.includes(Id));
    } finally {
      isRemoving = false;
    }
  };

  const DeleteFileOnClick = (Id: number) =>
    remove(
      [Id],
      () => DeleteImageFile({ Id }),
      () => events.OnFileDelete?.(Id),
    );

  const ClearAllOnClick = () => {
    const FileIdsList = UploadedFilesList.peek().map(({ Id }) => Id);
    return remove(
      FileIdsList,
      () => DeleteMultipleImageFiles({ FileIdsList }),
      () => events.OnFilesListDelete?.(FileIdsList),
    );
  };
  return { DeleteFileOnClick, ClearAllOnClick };
}
