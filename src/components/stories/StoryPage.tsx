import { useSignal } from '@preact/signals';
import type { StoryItemStructue } from '../../model/notifications/StoryStructure.ts';
import { texts } from '../../runtime/values/texts.ts';
import { StoryProgress } from './StoryProgress.tsx';
import { StorySlide } from './StorySlide.tsx';

const t = texts({ 'pl-PL': { more: 'Sprawdź' }, 'en-001': { more: 'See more' } });

interface StoryPageProps {
  items: readonly StoryItemStructue[];
  item: StoryItemStructue;
  /** Nothing keeps the story from going on. */
  isPlaying: boolean;
  LanguageName?: string;
  LickClicked(): unknown;
  Ended(): unknown;
}

/** A page of a story. Its time begins when it can be seen. */
export function StoryPage({ items, item, isPlaying, LanguageName, LickClicked, Ended }: StoryPageProps) {
  const seconds = useSignal(0);
  const isRunning = isPlaying && seconds.value > 0;
  const Ready = (length: number) => {
    seconds.value = length;
  };
  return (
    <>
      {!seconds.value && <span class="spinner" />}
      <StorySlide item={item} isPlaying={isRunning} Ready={Ready} />
      <StoryProgress
        items={items}
        page={items.indexOf(item)}
        seconds={seconds.value}
        isPlaying={isRunning}
        Ended={Ended}
      />
      {item.Link && seconds.value > 0 && (
        <a
          class="btn btn-primary story-link"
          href={item.Link}
          target="_blank"
          onClick={() => LickClicked()}
          rel="noopener"
        >
          {LanguageName === 'PL' ? 'SPRAWDŹ' : item.LinkText || t.more}
        </a>
      )}
    </>
  );
}
