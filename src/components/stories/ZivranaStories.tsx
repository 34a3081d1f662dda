import { useModel, useSignal } from '@preact/signals';
import { useLayoutEffect, useRef } from 'preact/hooks';
import type { StoryStructure } from '../../model/notifications/StoryStructure.ts';
import { texts } from '../../runtime/values/texts.ts';
import { useLostPicture } from '../pictures/useLostPicture.ts';
import { StoriesPlayer } from './StoriesPlayer.tsx';
import { type StoryEvents, StoryPlayback } from './StoryPlayback.ts';
import './stories.css';

const t = texts({
  'pl-PL': { stories: 'Relacje', seen: 'obejrzane' },
  'en-001': { stories: 'Stories', seen: 'seen' },
});

interface ZivranaStoriesProps extends StoryEvents {
  OutputStoriesList: readonly StoryStructure[];
  /** "PL" gives every link button the same Polish words. */
  LanguageName?: string;
  /** The link button of a page was tapped. `Log` is how it is reported. */
  OnButtonClick?(Log: string, story: StoryStructure, Link: string): unknown;
  ExtendedClass?: string;
}

/** A row of round pictures. Each opens a story, which plays over the whole screen. */
export function ZivranaStories(props: ZivranaStoriesProps) {
  const { OutputStoriesList, ExtendedClass = '' } = props;
  const list = useSignal(OutputStoriesList);
  useLayoutEffect(() => {
    list.value = OutputStoriesList;
  }, [OutputStoriesList, list]);
  const events = useRef<StoryEvents>(props);
  events.current = props;
  const playback = useModel(
    () =>
      new StoryPlayback(list, {
        OnOpenEvent: (...story) => events.current.OnOpenEvent?.(...story),
        OnViewStoryEvent: (...story) => events.current.OnViewStoryEvent?.(...story),
        OnNavigateItemEvent: (...item) => events.current.OnNavigateItemEvent?.(...item),
        OnCloseEvent: (StoryId) => events.current.OnCloseEvent?.(StoryId),
      }),
  );
  return (
    <>
      <ul class={`stories ${ExtendedClass}`} aria-label={t.stories}>
        {playback.strip.value.map(({ story: { Id, Name, Photo }, isSeen }) => (
          <li key={Id}>
            <button
              type="button"
              class="story-entry"
              data-seen={isSeen || undefined}
              aria-label={isSeen ? `${Name}, ${t.seen}` : undefined}
              onClick={() => playback.open(Id)}
            >
              <Circle key={Photo} Photo={Photo} />
              {Name}
            </button>
          </li>
        ))}
      </ul>
      {playback.faces.value.length > 0 && <StoriesPlayer {...props} playback={playback} />}
    </>
  );
}

function Circle({ Photo }: { Photo: string }) {
  const { isLost, lose } = useLostPicture();
  return isLost ? (
    <span class="story-photo" />
  ) : (
    <img class="story-photo" src={Photo} alt="" onError={lose} />
  );
}
