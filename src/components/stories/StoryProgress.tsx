interface StoryProgressProps {
  count: number;
  /** The page on show. */
  page: number;
  /** For how long it stays. */
  seconds: number | undefined;
  isPlaying: boolean;
  Ended(): unknown;
}

/** A line for each page. The filling of the current one is the clock by which the story goes on. */
export const StoryProgress = ({ count, page, seconds = 0, isPlaying, Ended }: StoryProgressProps) => (
  <div class="story-progress" aria-hidden>
    {Array.from({ length: count }, (_, at) => (
      <span key={`${at} ${at === page}`} data-seen={at < page || undefined}>
        {at === page && seconds > 0 && (
          <i
            style={{ animationDuration: `${seconds}s`, animationPlayState: isPlaying ? 'running' : 'paused' }}
            onAnimationEnd={() => Ended()}
          />
        )}
      </span>
    ))}
  </div>
);
