import type { ReadonlySignal } from '@preact/signals-core';
import { tolerate } from '../../runtime/work/run.ts';
import { turns } from '../../runtime/work/turns.ts';
import { DeleteImageFile, DeleteMultipleImageFiles } from './photoCalls.ts';
import type { GenericResponseRec, UploadedFile } from './photoRecords.ts';
import type { StripEvents } from './StripEvents.ts';

type Answer = { GenericResponse: GenericResponseRec };

/** Takes files out of a strip. The back end deletes only those that no message can contain. */
export function fileRemoval(UploadedFilesList: ReadonlySignal<readonly UploadedFile[]>, events: StripEvents) {
  const inTurn = turns();
  const idsThere = () => UploadedFilesList.peek().map(({ Id }) => Id);
  const isUnsent = (Id: number) => !events.isSent?.(Id);

  const remove = (
    wanted: readonly number[],
    ask: (unsent: number[]) => Promise<Answer | undefined>,
    tell: (removed: number[]) => unknown,
  ) =>
    inTurn(async () => {
      // The removal before may have taken it out already.
      const removed = idsThere().filter((Id) => wanted.includes(Id));
      if (!removed.length) return undefined;
      let isRefused = false;
      // When the answer is lost, the file may be deleted all the same, so it leaves the strip too.
      await tolerate('fileRemoval', async () => {
        isRefused = (await ask(removed.filter(isUnsent)))?.GenericResponse.HasError ?? false;
      });
      return isRefused ? events.OnDeleteError?.() : tell(removed);
    });

  const DeleteFileOnClick = (Id: number) =>
    remove(
      [Id],
      async (unsent) => (unsent.length ? DeleteImageFile({ Id }) : undefined),
      () => events.OnFileDelete?.(Id),
    );

  const ClearAllOnClick = () =>
    remove(
      idsThere(),
      (FileIdsList) => DeleteMultipleImageFiles({ FileIdsList }),
      (removed) => events.OnFilesListDelete?.(removed),
    );
  return { DeleteFileOnClick, ClearAllOnClick };
}
