import type { ReadonlySignal } from '@preact/signals-core';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { DeleteImageFile, DeleteMultipleImageFiles } from './photoCalls.ts';
import type { GenericResponseRec, UploadedFile } from './photoRecords.ts';
import type { StripEvents } from './StripEvents.ts';

type Answer = { GenericResponse: GenericResponseRec };

/** Takes files out of a strip. The back end deletes those that were never sent: a message may hold the others. */
export function fileRemoval(UploadedFilesList: ReadonlySignal<readonly UploadedFile[]>, events: StripEvents) {
  const removing = new OneAtATime();
  const isUnsent = (Id: number) => !events.isSent?.(Id);

  /** Clearing all would delete again what is on its way out. */
  const remove = (ask: () => Promise<Answer | undefined>, tell: () => unknown) =>
    removing.run(async () => {
      let isRefused = false;
      // Without an answer, a file may be gone as well: still on show, it would be missing from what is sent.
      await tolerate('fileRemoval', async () => {
        isRefused = (await ask())?.GenericResponse.HasError ?? false;
      });
      return isRefused ? events.OnDeleteError?.() : tell();
    });

  const DeleteFileOnClick = (Id: number) =>
    remove(
      async () => (isUnsent(Id) ? DeleteImageFile({ Id }) : undefined),
      () => events.OnFileDelete?.(Id),
    );

  const ClearAllOnClick = () => {
    const FileIdsList = UploadedFilesList.peek().map(({ Id }) => Id);
    return remove(
      () => DeleteMultipleImageFiles({ FileIdsList: FileIdsList.filter(isUnsent) }),
      () => events.OnFilesListDelete?.(FileIdsList),
    );
  };
  return { DeleteFileOnClick, ClearAllOnClick };
}
