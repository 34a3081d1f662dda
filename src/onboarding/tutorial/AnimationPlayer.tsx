import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'preact/hooks';
import { background } from '../../runtime/work/run.ts';

interface AnimationPlayerProps {
  /** Where the animation is described, as JSON. */
  ContentURL: string;
  IsLoop: boolean;
}

/** Plays an animation. The player is loaded only for one: few tutorials need it. */
export function AnimationPlayer({ ContentURL, IsLoop }: AnimationPlayerProps) {
  const place = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isLeft = false;
    background('AnimationPlayer', async () => {
      const { default: player } = await import('lottie-web/build/player/lottie_light');
      if (isLeft || !place.current) return;
      animation = player.loadAnimation({ container: place.current, path: ContentURL, loop: IsLoop });
    });
    return () => {
      isLeft = true;
      animation?.destroy();
    };
  }, [ContentURL, IsLoop]);
  return <div class="tutorial-animation" ref={place} />;
}
