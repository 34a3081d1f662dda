/*
 * Joins a photo picker, the tiles of the added photos and one `AttachmentStrip` that saves and
 * deletes. The picker's events run into the strip, the strip reports to the host through the
 * props, and the host's changed list redraws the tiles. No photo is kept here, so a host has to
 * update its list itself when it gets these events.
 */
import { type ReadonlySignal, signal, useModel } from '@preact/signals';
import { Icon } from '../../components/icons/Icon.tsx';
import { Spoken } from '../../components/messages/Spoken.tsx';
import { GetOperatingSystemJS } from '../../platform/GetOperatingSystemJS.ts';
import { Mobile_OperatingSystem } from '../../platform/Mobile_OperatingSystem.ts';
import { texts } from '../../runtime/values/texts.ts';
import { AttachmentStrip, mostFiles } from './AttachmentStrip.ts';
import { ImageUpload_ByCamera_iOS } from './ImageUpload_ByCamera_iOS.tsx';
import { ImageUpload2_Android } from './ImageUpload2_Android.tsx';
import { PhotoPicture } from './PhotoPicture.tsx';
import type { UploadedFile } from './photoRecords.ts';
import type { StripEvents } from './StripEvents.ts';
import './photos.css';

const t = texts({
  'pl-PL': {
    clearAll: 'Usuń wszystkie',
    remove: (name: string) => `Usuń ${name}`,
    adding: 'Dodajemy…',
    added: (photos: number) => `Dodane zdjęcia: ${photos}`,
    missing: 'Nie wszystkie wybrane zdjęcia zostały dodane.',
  },
  'en-001': {
    clearAll: 'Clear all',
    remove: (name: string) => `Remove ${name}`,
    adding: 'Adding…',
    added: (photos) => `Photos added: ${photos}`,
    missing: 'Not all the photos that you chose were added.',
  },
});

interface MultipleImagesUploadProps extends StripEvents {
  /**
   * Above 1, the Android picker lets several files be picked at once. The strip still refuses a
   * photo once the list holds `mostFiles`.
   */
  MaxNumberOfFiles?: number;
  /** In bytes. */
  MaxFileSize?: number;
  /**
   * When false, it blocks removing photos as well as adding them.
   */
  IsEnabled?: boolean;
  /** The photos that the host keeps. */
  UploadedFilesList2?: ReadonlySignal<readonly UploadedFile[]>;
  /**
   * Adds a placeholder tile and disables the picker, while photos already there can still be
   * removed.
   */
  ShowLoading?: boolean;
  /** Some of the photos that were picked last have not been added. */
  areMissing?: boolean;
}

/**
 * Shared by all uses that pass no list, so it must stay empty.
 */
const noFiles = signal<readonly UploadedFile[]>([]);

const FileType = 'image/jpeg,image/png';

/** The photos that go with a text, and the way to add some. */
export function MultipleImagesUpload(props: MultipleImagesUploadProps) {
  // 5_242_880 bytes are 5 × 1024 × 1024.
  const { MaxNumberOfFiles = mostFiles, MaxFileSize = 5_242_880, IsEnabled = true, ShowLoading } = props;
  const { UploadedFilesList2 = noFiles } = props;
  // The strip is made once and keeps the list and the events of the first render, so a host should
  // pass ones that stay valid as long as this is mounted.
  const strip = useModel(() => new AttachmentStrip(UploadedFilesList2, props));
  // Reading `value` here subscribes the component, so a new list renders again.
  const files = UploadedFilesList2.value;
  // Any system other than Android gets the picker that takes one photo at a time; it ignores
  // `MaxNumberOfFiles`.
  const Picker =
    GetOperatingSystemJS() === Mobile_OperatingSystem.Android
      ? ImageUpload2_Android
      : ImageUpload_ByCamera_iOS;
  return (
    <div class="photos">
      <Picker
        Accept={FileType}
        MaxFileSize={MaxFileSize}
        MaxNumberOfFiles={MaxNumberOfFiles}
        IsEnabled={IsEnabled && !ShowLoading}
        OnUploadStart={strip.startUploading}
        OnFileUpload={strip.UploadFile}
        OnFileUploadError={strip.OnFileUploadError}
        OnUploadEnd={strip.endUploading}
      />
      {props.areMissing && <p>{t.missing}</p>}
      <Spoken>{files.length > 0 && t.added(files.length)}</Spoken>
      <ul class="photo-tiles">
        {files.map(({ Id, Name, Binary }) => (
          <li key={Id}>
            <PhotoPicture content={Binary} />
            <span class="photo-tile-name">{Name}</span>
            <button
              type="button"
              class="btn-icon"
              disabled={!IsEnabled}
              onClick={() => strip.DeleteFileOnClick(Id)}
            >
              <Icon name="trash" label={t.remove(Name)} />
            </button>
          </li>
        ))}
        {ShowLoading && (
          <li>
            <div class="skeleton" />
            <span class="photo-tile-name" role="status">
              {t.adding}
            </span>
          </li>
        )}
      </ul>
      {files.length > 1 && (
        <button type="button" class="btn-text" disabled={!IsEnabled} onClick={strip.ClearAllOnClick}>
          {t.clearAll}
        </button>
      )}
    </div>
  );
}
