import type { StoryItemStructue } from '../../model/notifications/StoryStructure.ts';

interface StoryProgressProps {
  items: readonly StoryItemStructue[];
  /** The page on show. */
  page: number;
  /** For how long it stays. */
  seconds: number | undefined;
  isPlaying: boolean;
  ended(): unknown;
}

/** A line for each page. When the line of the current page is full, the story goes on. */
export const StoryProgress = ({ items, page, seconds = 0, isPlaying, ended }: StoryProgressProps) => (
  <div class="story-progress" aria-hidden>
    {items.map(({ Id, Seen }, at) => (
      <span key={`${Id} ${at === page}`} data-seen={at < page || (Seen && at > page) || undefined}>
        {at === page && seconds > 0 && (
          <i
            style={{ animationDuration: `${seconds}s`, animationPlayState: isPlaying ? 'running' : 'paused' }}
            onAnimationEnd={() => ended()}
          />
        )}
      </span>
    ))}
  </div>
);
