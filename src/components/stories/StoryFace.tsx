import { useSignal } from '@preact/signals';
import type { StoryItemStructue, StoryStructure } from '../../model/notifications/StoryStructure.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Icon } from '../icons/Icon.tsx';
import { StoryPage } from './StoryPage.tsx';
import type { StoryPlaybackModel } from './StoryPlayback.ts';
import { storyLog } from './storyLog.ts';

const t = texts({
  'pl-PL': { close: 'Zamknij', pause: 'Zatrzymaj', play: 'Odtwarzaj' },
  'en-001': { close: 'Close', pause: 'Pause', play: 'Play' },
});

interface StoryFaceProps {
  story: StoryStructure;
  page: number;
  /** 0 while it is on show, -1 and 1 for its neighbours. */
  side: number;
  /** A finger on the story holds it. */
  isHeld: boolean;
  playback: StoryPlaybackModel;
  LanguageName?: string;
  OnButtonClick?(Log: string, story: StoryStructure, Link: string): unknown;
}

/** A story as one side of the cube. */
export function StoryFace(props: StoryFaceProps) {
  const { story, page, side, isHeld, playback, LanguageName, OnButtonClick } = props;
  const isPaused = useSignal(false);
  const togglePause = () => {
    isPaused.value = !isPaused.value;
  };
  const followLink = ({ Link }: StoryItemStructue) => {
    // After the linked page, the story is where it was.
    isPaused.value = true;
    return OnButtonClick?.(storyLog(story, Link), story, Link);
  };
  return (
    <section class="story" style={{ '--side': side }} inert={side !== 0} aria-label={story.Name}>
      {/* The next page of the story on show loads behind this one. */}
      {story.Items.slice(page, side === 0 ? page + 2 : page + 1).map((item, ahead) => (
        <StoryPage
          key={item.Id}
          items={story.Items}
          item={item}
          isAhead={ahead > 0}
          isPlaying={side === 0 && ahead === 0 && !isPaused.value && !isHeld}
          LanguageName={LanguageName}
          noteLoad={(hasCome) => playback.noteLoad(story.Id, hasCome)}
          followLink={() => followLink(item)}
          ended={() => playback.go(1)}
        />
      ))}
      <header class="story-controls">
        <button type="button" class="btn-icon back" onClick={() => playback.close()}>
          <Icon name="close" label={t.close} />
        </button>
        <button type="button" class="btn-icon" onClick={togglePause}>
          <Icon name={isPaused.value ? 'play' : 'pause'} label={isPaused.value ? t.play : t.pause} />
        </button>
      </header>
    </section>
  );
}
