import { useSignal } from '@preact/signals';
import { useMemo } from 'preact/hooks';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { useModal } from '../messages/useModal.ts';
import './player.css';
import { StoryFace } from './StoryFace.tsx';
import type { StoryPlaybackModel } from './StoryPlayback.ts';
import { storyTouches } from './storyTouches.ts';
import { useFullScreen } from './useFullScreen.ts';
import { useTurn } from './useTurn.ts';

export interface PlayerLooks {
  /** Neighbours stand like the faces of a cube, and not side by side. */
  UseCubeEffect?: boolean;
  UseEffectOnOpen?: boolean;
  /** On a phone the browser's own bars go too. */
  UseFullScreen?: boolean;
}

interface StoriesPlayerProps extends PlayerLooks {
  playback: StoryPlaybackModel;
  LanguageName?: string;
  OnButtonClick?(StoryId: string, StoryName: string, Link: string): unknown;
}

/** The story on show, over the whole screen, between its neighbours. */
export function StoriesPlayer(props: StoriesPlayerProps) {
  const { playback, LanguageName, OnButtonClick } = props;
  const { UseCubeEffect = true, UseEffectOnOpen = true, UseFullScreen = false } = props;
  const dialog = useModal();
  const isHeld = useSignal(false);
  const at = playback.at.value;
  useFullScreen(UseFullScreen, dialog);
  useBackKey(() => void playback.close());
  const turnTo = useTurn(dialog, at);
  const touches = useMemo(() => storyTouches({ playback, isHeld, turnTo }), []);
  return (
    <dialog
      class={`stories-player ${UseCubeEffect ? 'stories-cube' : ''} ${UseEffectOnOpen ? 'stories-fade' : ''}`}
      ref={dialog}
      aria-label={playback.faces.value.find(({ place }) => place === at)?.story.Name}
      onCancel={(event) => {
        event.preventDefault();
        playback.close();
      }}
      {...touches}
    >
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
