import type { ReadonlySignal } from '@preact/signals-core';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';
import { DeleteImageFile, DeleteMultipleImageFiles } from './photoCalls.ts';
import type { GenericResponseRec, UploadedFile } from './photoRecords.ts';
import type { StripEvents } from './StripEvents.ts';

type Answer = { GenericResponse: GenericResponseRec };

/** Deletes files of a strip, and tells its host once the back end has done so. */
export function fileRemoval(UploadedFilesList: ReadonlySignal<readonly UploadedFile[]>, events: StripEvents) {
  const removing = new OneAtATime();

  /** Clearing all would delete again what is on its way out. */
  const remove = (ask: () => Promise<Answer>, tell: () => unknown) =>
    removing.run(async () => {
      const { GenericResponse } = await ask();
      return GenericResponse.HasError ? events.OnDeleteError?.() : tell();
    });

  const DeleteFileOnClick = (Id: number) =>
    remove(
      () => DeleteImageFile({ Id }),
      () => events.OnFileDelete?.(Id),
    );

  const ClearAllOnClick = () => {
    const FileIdsList = UploadedFilesList.peek().map(({ Id }) => Id);
    return remove(
      () => DeleteMultipleImageFiles({ FileIdsList }),
      () => events.OnFilesListDelete?.(FileIdsList),
    );
  };
  return { DeleteFileOnClick, ClearAllOnClick };
}
