import { FileUploadInput } from './FileUploadInput.tsx';
import { type PickerEvents, pickPhotos } from './pickPhotos.ts';
import type { Limits } from './preparePhoto.ts';

interface ImageUpload2_AndroidProps extends Limits, PickerEvents {
  IsEnabled: boolean;
  /** How many files can be picked at once. */
  MaxNumberOfFiles: number;
}

/** Picks photos with the phone's file chooser. */
export const ImageUpload2_Android = (props: ImageUpload2_AndroidProps) => (
  <FileUploadInput
    Accept={props.Accept}
    IsEnabled={props.IsEnabled}
    multiple={props.MaxNumberOfFiles > 1}
    onPick={(files) => pickPhotos(files, props, props)}
  />
);
