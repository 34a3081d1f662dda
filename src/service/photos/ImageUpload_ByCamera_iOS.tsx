import { now } from '../../runtime/values/dateTime.ts';
import { FileUploadInput } from './FileUploadInput.tsx';
import { type PickerEvents, pickPhotos } from './pickPhotos.ts';

interface ImageUpload_ByCamera_iOSProps extends PickerEvents {
  IsEnabled?: boolean;
  Accept?: string;
  MaxFileSize?: number;
}

/** An iPhone gives all pictures the same name, so each is called by the time. */
const named = (picture: File) =>
  new File([picture], `${now().slice(11).replaceAll(':', '-')}.jpg`, { type: picture.type });

/** Picks one photo from the phone's library, or takes one. */
export function ImageUpload_ByCamera_iOS(props: ImageUpload_ByCamera_iOSProps) {
  const { IsEnabled = true, Accept = '', MaxFileSize = 5_242_880 } = props;
  return (
    <FileUploadInput
      Accept={Accept}
      IsEnabled={IsEnabled}
      onPick={(pictures) => pickPhotos(pictures.map(named), { Accept, MaxFileSize }, props)}
    />
  );
}
