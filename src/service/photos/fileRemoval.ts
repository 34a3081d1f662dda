import type { Signal } from '@preact/signals-core';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';
import { DeleteImageFile, DeleteMultipleImageFiles } from './photoCalls.ts';
import type { GenericResponseRec, UploadedFile } from './photoRecords.ts';
import type { StripEvents } from './StripEvents.ts';

type Answer = { GenericResponse: GenericResponseRec };

/** Takes files out of a strip, once the back end has deleted them. */
export function fileRemoval(UploadedFilesList: Signal<readonly UploadedFile[]>, events: StripEvents) {
  const removing = new OneAtATime();

  /** Clearing all would delete again what is on its way out. */
  const remove = (ids: number[], ask: () => Promise<Answer>, tell: () => unknown) =>
    removing.run(async () => {
      const { GenericResponse } = await ask();
      if (GenericResponse.HasError) return events.OnDeleteError?.();
      tell();
      UploadedFilesList.value = UploadedFilesList.peek().filter(({ Id }) => !ids.includes(Id));
    });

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
