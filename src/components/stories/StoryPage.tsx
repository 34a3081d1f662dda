import { useSignal } from '@preact/signals';
import type { StoryItemStructue } from '../../model/notifications/StoryStructure.ts';
import { texts } from '../../runtime/values/texts.ts';
import { StoryProgress } from './StoryProgress.tsx';
import { StorySlide } from './StorySlide.tsx';

const t = texts({ 'pl-PL': { more: 'Sprawdź' }, 'en-001': { more: 'See more' } });

interface StoryPageProps {
  items: readonly StoryItemStructue[];
  item: StoryItemStructue;
  /** It only loads, until its turn comes. */
  isAhead: boolean;
  /** The story is on show, and neither paused nor held. */
  isPlaying: boolean;
  LanguageName?: string;
  noteLoad(hasCome: boolean): void;
  followLink(): unknown;
  ended(): unknown;
}

/** A page of a story. Its time starts when its picture or film has loaded. */
export function StoryPage(props: StoryPageProps) {
  const { items, item, isAhead, isPlaying, LanguageName, noteLoad, followLink, ended } = props;
  const seconds = useSignal(0);
  const isRunning = isPlaying && seconds.value > 0;
  const start = (length: number) => {
    seconds.value = length;
  };
  return (
    <div class="story-page" hidden={isAhead}>
      {!seconds.value && <span class="spinner" />}
      <StorySlide item={item} isPlaying={isRunning} ready={start} noteLoad={noteLoad} />
      {!isAhead && (
        <StoryProgress
          items={items}
          page={items.indexOf(item)}
          seconds={seconds.value}
          isPlaying={isRunning}
          ended={ended}
        />
      )}
      {item.Link && seconds.value > 0 && (
        <a
          class="btn btn-primary story-link"
          href={item.Link}
          target="_blank"
          onClick={() => followLink()}
          rel="noopener"
        >
          {LanguageName === 'PL' ? 'SPRAWDŹ' : item.LinkText || t.more}
        </a>
      )}
    </div>
  );
}
