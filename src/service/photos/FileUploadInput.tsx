import { useId } from 'preact/hooks';
import { Icon } from '../../components/icons/Icon.tsx';
import { texts } from '../../runtime/values/texts.ts';
import './photos.css';

const t = texts({
  'pl-PL': { add: 'Dodaj zdjęcie', limits: 'Najwyżej 3, JPG lub PNG. Zmniejszymy je przed wysłaniem.' },
  'en-001': {
    add: 'Add a photo',
    limits: 'Up to 3, JPG or PNG. We’ll make them smaller before sending them.',
  },
});

interface FileUploadInputProps {
  Accept: string;
  IsEnabled: boolean;
  /** Several files may be picked at once. */
  multiple?: boolean;
  onPick(files: File[]): unknown;
}

/** The box that opens the phone's own choice of pictures. */
export function FileUploadInput({ Accept, IsEnabled, multiple, onPick }: FileUploadInputProps) {
  const limits = useId();
  return (
    <label class="photo-picker" aria-disabled={!IsEnabled}>
      <input
        type="file"
        accept={Accept}
        multiple={multiple}
        disabled={!IsEnabled}
        aria-describedby={limits}
        onChange={({ currentTarget }) => {
          const files = [...(currentTarget.files ?? [])];
          // Else the same picture could not be picked again after it was removed.
          currentTarget.value = '';
          return files.length ? onPick(files) : undefined;
        }}
      />
      <Icon name="camera" />
      <span>{t.add}</span>
      <small class="hint" id={limits}>
        {t.limits}
      </small>
    </label>
  );
}
