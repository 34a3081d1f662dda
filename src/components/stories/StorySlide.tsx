import { useSignal } from '@preact/signals';
import { useEffect, useRef } from 'preact/hooks';
import type { StoryItemStructue } from '../../model/notifications/StoryStructure.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Icon } from '../icons/Icon.tsx';
import { TryAgain } from '../messages/TryAgain.tsx';
import { tryPicturesAgain, useLostPicture } from '../pictures/useLostPicture.ts';

const t = texts({
  'pl-PL': {
    sound: 'Włącz dźwięk',
    silence: 'Wyłącz dźwięk',
    lost: 'Nie udało się pobrać tej relacji.',
  },
  'en-001': {
    sound: 'Turn the sound on',
    silence: 'Turn the sound off',
    lost: 'This story could not be loaded.',
  },
});

/** Some films do not tell how long they are. */
const lengthOf = ({ Length }: StoryItemStructue, own = 0) => (Number.isFinite(own) && own) || Length || 3;

interface StorySlideProps {
  item: StoryItemStructue;
  isPlaying: boolean;
  /** It can be seen, and stays for so many seconds. */
  Ready(seconds: number): void;
}

/** The picture or the film of a page. */
export function StorySlide({ item, isPlaying, Ready }: StorySlideProps) {
  const { isLost, lose } = useLostPicture();
  const ready = () => Ready(lengthOf(item));
  const fail = () => {
    lose();
    // It must not hold up those after it.
    ready();
  };
  if (isLost)
    return (
      <div class="story-lost">
        <TryAgain again={tryPicturesAgain}>{t.lost}</TryAgain>
      </div>
    );
  return item.Type === 'video' ? (
    <Film item={item} isPlaying={isPlaying} Ready={Ready} fail={fail} />
  ) : (
    <img class="story-slide" src={item.Src} alt="" onLoad={ready} onError={fail} />
  );
}

function Film({ item, isPlaying, Ready, fail }: StorySlideProps & { fail(): void }) {
  const film = useRef<HTMLVideoElement>(null);
  const isMuted = useSignal(true);
  useEffect(() => {
    if (!isPlaying) film.current?.pause();
    // The browser may refuse to play; the page then stays as a picture for its time.
    else film.current?.play().catch(() => {});
  }, [isPlaying]);
  return (
    <>
      <video
        class="story-slide"
        ref={film}
        src={item.Src}
        poster={item.Preview || undefined}
        muted={isMuted}
        playsInline
        onLoadedData={({ currentTarget }) => Ready(lengthOf(item, currentTarget.duration))}
        onError={fail}
      />
      <button
        type="button"
        class="btn-icon story-sound"
        onClick={() => {
          isMuted.value = !isMuted.value;
        }}
      >
        <Icon name={isMuted.value ? 'volumeOff' : 'volume'} label={isMuted.value ? t.sound : t.silence} />
      </button>
    </>
  );
}
