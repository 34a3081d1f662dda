import { useSignal } from '@preact/signals';
import { useLayoutEffect, useMemo } from 'preact/hooks';
import type { StoryStructure } from '../../model/notifications/StoryStructure.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Spoken } from '../messages/Spoken.tsx';
import { useModal } from '../messages/useModal.ts';
import './player.css';
import { StoryFace } from './StoryFace.tsx';
import type { StoryPlaybackModel } from './StoryPlayback.ts';
import { storyTouches } from './storyTouches.ts';
import { useTurn } from './useTurn.ts';

const t = texts({
  'pl-PL': {
    previous: 'Poprzednia strona',
    next: 'Następna strona',
    page: (name: string, page: number, all: number) => `${name}. Strona ${page} z ${all}`,
  },
  'en-001': {
    previous: 'Previous page',
    next: 'Next page',
    page: (name, page, all) => `${name}. Page ${page} of ${all}`,
  },
});

/** Where the arrow keys lead. */
const steps: Record<string, 1 | -1 | undefined> = { ArrowLeft: -1, ArrowRight: 1 };

interface StoriesPlayerProps {
  playback: StoryPlaybackModel;
  LanguageName?: string;
  OnButtonClick?(Log: string, story: StoryStructure, Link: string): unknown;
}

/** Shows a closed player once more while it fades out. The page below can be used at once. */
async function fadeOut(player: HTMLElement): Promise<void> {
  player.inert = true;
  player.setAttribute('open', '');
  document.body.append(player);
  await Promise.allSettled(player.getAnimations().map(({ finished }) => finished));
  player.remove();
}

/** The story on show, over the whole screen. It turns to its neighbours like a cube. */
export function StoriesPlayer({ playback, LanguageName, OnButtonClick }: StoriesPlayerProps) {
  const dialog = useModal();
  const isHeld = useSignal(false);
  const at = playback.at.value;
  useBackKey(() => void playback.close());
  useLayoutEffect(() => {
    const player = dialog.current;
    // With the whole screen it goes at once. It fades after it has been taken out of the page.
    return () => player && !playback.faces.peek().length && queueMicrotask(() => fadeOut(player));
  }, []);
  const turnTo = useTurn(dialog, at);
  const { tap, ...touches } = useMemo(() => storyTouches({ playback, isHeld, turnTo }), []);
  const shown = playback.faces.value.find(({ place }) => place === at);
  const page = shown && t.page(shown.story.Name, shown.page + 1, shown.story.Items.length);
  return (
    <dialog
      class="stories-player"
      ref={dialog}
      aria-label={page}
      onCancel={(event) => {
        event.preventDefault();
        playback.close();
      }}
      onKeyDown={({ key }) => steps[key] && playback.go(steps[key])}
      {...touches}
    >
      <Spoken>{page}</Spoken>
      {/* Below the stories, which let taps through. They outlast every story, and keep the focus. */}
      <button type="button" class="story-turn" aria-label={t.previous} onClick={tap(-1)} />
      <button type="button" class="story-turn" aria-label={t.next} onClick={tap(1)} autofocus />
      {playback.faces.value.map(({ story, page, place }) => (
        <StoryFace
          key={story.Id}
          story={story}
          page={page}
          side={place - at}
          isHeld={isHeld.value}
          playback={playback}
          LanguageName={LanguageName}
          OnButtonClick={OnButtonClick}
        />
      ))}
    </dialog>
  );
}
