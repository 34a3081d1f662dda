/*
 * Shows a message's photos as buttons, and the tapped one again in a popup. A single index links
 * the two: a tap sets it, and closing the popup resets it.
 */
import { useSignal } from '@preact/signals';
import { Popup } from '../../components/messages/Popup.tsx';
import { texts } from '../../runtime/values/texts.ts';
import { PhotoPicture } from './PhotoPicture.tsx';
import './photos.css';

const t = texts({
  'pl-PL': { photo: (at: number) => `Zdjęcie ${at}` },
  'en-001': { photo: (at: number) => `Photo ${at}` },
});

/** The photos of a message. A tap shows one of them in full. */
export function ImagesList({ images }: { images: readonly Uint8Array[] }) {
  // -1 means that none is open: `images[-1]` is undefined, so no popup is rendered. Labels add 1,
  // so index 0 is "Photo 1".
  const opened = useSignal(-1);
  const picture = images[opened.value];
  if (!images.length) return null;
  return (
    <div class="sent-photos">
      <ul>
        {images.map((content, at) => (
          <li key={at}>
            <button type="button" onClick={() => (opened.value = at)}>
              <PhotoPicture content={content} label={t.photo(at + 1)} />
            </button>
          </li>
        ))}
      </ul>
      {picture && (
        <Popup title={t.photo(opened.value + 1)} onClose={() => (opened.value = -1)}>
          <PhotoPicture content={picture} label={t.photo(opened.value + 1)} />
        </Popup>
      )}
    </div>
  );
}
