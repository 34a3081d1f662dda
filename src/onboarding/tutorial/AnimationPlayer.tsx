import { useRef } from 'preact/hooks';
import { useWork } from '../../runtime/work/useWork.ts';

interface AnimationPlayerProps {
  /** The address of the animation's JSON. */
  ContentURL: string;
  IsLoop: boolean;
}

/** Plays an animation. The player is loaded only now, since few tutorials need it. */
export function AnimationPlayer({ ContentURL, IsLoop }: AnimationPlayerProps) {
  const place = useRef<HTMLDivElement>(null);
  const play = async (left: AbortSignal) => {
    const { default: player } = await import('lottie-web/build/player/lottie_light');
    if (left.aborted || !place.current) return;
    const animation = player.loadAnimation({ container: place.current, path: ContentURL, loop: IsLoop });
    left.addEventListener('abort', () => animation.destroy());
  };
  useWork('AnimationPlayer', play, [ContentURL, IsLoop]);
  return <div class="tutorial-animation" ref={place} />;
}
