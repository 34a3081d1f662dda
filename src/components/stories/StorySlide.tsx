import { useSignal } from '@preact/signals';
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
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

/** For how many seconds a page stays: as long as its film, unless the film does not know its length. */
const lengthOf = ({ Length }: StoryItemStructue, own = 0) => (Number.isFinite(own) && own) || Length || 3;

interface StorySlideProps {
  item: StoryItemStructue;
  isPlaying: boolean;
  /** Called when the page has loaded, with the number of seconds for which it stays; with 0 when it begins to load. */
  ready(seconds: number): void;
  /** Called when the picture or film has come or failed. */
  noteLoad(hasCome: boolean): void;
}

/** The picture or the film of a page. */
export function StorySlide({ item, isPlaying, ready, noteLoad }: StorySlideProps) {
  const { isLost, lose } = useLostPicture();
  const start = (seconds: number) => {
    noteLoad(true);
    ready(seconds);
  };
  const fail = () => {
    noteLoad(false);
    lose();
    // The next page must still have its turn.
    ready(lengthOf(item));
  };
  // Another try has the whole time. What is left of the failure's would end with the picture hardly seen.
  useLayoutEffect(() => {
    if (!isLost) ready(0);
  }, [isLost]);
  if (isLost)
    return (
      <div class="story-lost">
        <TryAgain again={tryPicturesAgain}>{t.lost}</TryAgain>
      </div>
    );
  return item.Type === 'video' ? (
    <Film item={item} isPlaying={isPlaying} ready={start} fail={fail} />
  ) : (
    <img class="story-slide" src={item.Src} alt="" onLoad={() => start(lengthOf(item))} onError={fail} />
  );
}

function Film({ item, isPlaying, ready, fail }: Omit<StorySlideProps, 'noteLoad'> & { fail(): void }) {
  const film = useRef<HTMLVideoElement>(null);
  const isMuted = useSignal(true);
  useEffect(() => {
    if (!isPlaying) film.current?.pause();
    // If the browser refuses to play, the film stands still for its time.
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
        // An iPhone loads no more than this before the film plays.
        onLoadedMetadata={({ currentTarget }) => ready(lengthOf(item, currentTarget.duration))}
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
