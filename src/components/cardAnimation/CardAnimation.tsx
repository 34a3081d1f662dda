import { useEffect, useRef } from 'preact/hooks';
import card from '../../theme/pictures/card.svg';
import emblem from '../../theme/pictures/Pollit3.svg';
import './cardAnimation.css';
import { flyCard } from './flyCard.ts';

interface CardAnimationProps {
  StartAnimation?: boolean;
  /** The card has landed; the host goes on to the next screen. */
  RedirectTo?(): unknown;
}

/** The end of signing up: the card flies into its button on the bottom bar, and becomes the emblem. */
export function CardAnimation({ StartAnimation = false, RedirectTo }: CardAnimationProps) {
  const wrapper = useRef<HTMLDivElement>(null);
  const ended = useRef(RedirectTo);
  ended.current = RedirectTo;

  useEffect(() => {
    if (!StartAnimation) return;
    // Set first, since it is the only way out of the page: a failure below must not prevent it.
    const timers = [setTimeout(() => ended.current?.(), 2000)];
    if (wrapper.current) timers.push(...flyCard(wrapper.current));
    return () => timers.forEach(clearTimeout);
  }, [StartAnimation]);

  return (
    <div class="card-animation">
      <div class="card-wrapper" ref={wrapper}>
        <img class="img-card" src={card} alt="" />
        <img class="img-pollit" src={emblem} alt="" />
      </div>
      <div class="footer-simulator">
        <div class="image-destination" />
      </div>
    </div>
  );
}
