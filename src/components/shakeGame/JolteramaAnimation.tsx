import type { ComponentChildren } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import { texts } from '../../runtime/values/texts.ts';
import { CardTitle } from '../offerCard/CardTitle.tsx';
import { ProductCard_Size } from '../offerCard/ProductCard_Size.ts';
import shakenPhone from './shakenPhone.svg';
import './jolterama.css';

const t = texts({
  'pl-PL': {
    shake: 'Potrząśnij telefonem i odkryj okazję',
    play: 'Zagraj',
    wait: 'Następna okazja już niedługo',
  },
  'en-001': {
    shake: 'Shake your phone to find an offer',
    play: 'Play',
    wait: 'The next offer is coming soon',
  },
});

interface JolteramaAnimationProps {
  /** The time until the game opens, while it is not open yet. */
  children?: ComponentChildren;
}

/** Shakes a few times whenever it comes into view. Were it to go on, it would use up the phone's battery. */
function ShakenPhone() {
  const picture = useRef<HTMLImageElement>(null);
  useEffect(() => {
    const view = new IntersectionObserver(
      ([change]) => picture.current?.classList.toggle('shaking', change?.isIntersecting),
      { threshold: 0.8 },
    );
    if (picture.current) view.observe(picture.current);
    return () => view.disconnect();
  }, []);
  return <img ref={picture} src={shakenPhone} alt="" />;
}

const Face = ({ Size, children }: JolteramaAnimationProps & { Size: ProductCard_Size }) => (
  <article class={`offer-card jolterama ${Size}`} data-waiting={children ? true : undefined}>
    <ShakenPhone />
    <CardTitle>
      <span class="jolterama-main-text">{children ? t.wait : t.shake}</span>{' '}
      {!children && <span class="jolterama-secondary-text">{t.play}</span>}
    </CardTitle>
    {children && <div class="jolterama-timer">{children}</div>}
  </article>
);

/** The look of the tile that opens a shake game. */
export const JolteramaAnimation = (props: JolteramaAnimationProps) => (
  <Face {...props} Size={ProductCard_Size.large} />
);
export const JolteramaAnimation_v2 = (props: JolteramaAnimationProps) => (
  <Face {...props} Size={ProductCard_Size.largest} />
);
