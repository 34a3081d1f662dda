import { TryAgain } from '../../components/messages/TryAgain.tsx';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { ImagesList } from './ImagesList.tsx';

const t = texts({
  'pl-PL': { failed: 'Nie udało się sprawdzić, czy są tu zdjęcia.' },
  'en-001': { failed: 'We could not check whether there are photos here.' },
});

interface FetchedImagesProps {
  GetImages(): Promise<Uint8Array[]>;
  /** What `GetImages` depends on: the photos are loaded again when it changes. */
  inputs: readonly unknown[];
}

/** The photos of a message, or a button that loads them again after a failure. */
export function FetchedImages({ GetImages, inputs }: FetchedImagesProps) {
  const images = useData(GetImages, { isOptional: true, inputs });
  if (images.value) return <ImagesList images={images.value} />;
  if (!images.failed.value) return null;
  return images.pending.value ? (
    <div class="spinner" />
  ) : (
    <TryAgain again={images.tryAgain}>{t.failed}</TryAgain>
  );
}
