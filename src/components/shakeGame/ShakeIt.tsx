import { useSignal } from '@preact/signals';
import { useContext, useRef } from 'preact/hooks';
import { shakeDetector } from '../../platform/senses/shakeDetector.ts';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { texts } from '../../runtime/values/texts.ts';
import { background, forShopperAt } from '../../runtime/work/run.ts';
import { useWork } from '../../runtime/work/useWork.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import Pollit3 from '../../theme/pictures/Pollit3.svg';
import { Spoken } from '../messages/Spoken.tsx';
import './shakeIt.css';

const t = texts({
  'pl-PL': {
    shake: 'Potrząsaj telefonem albo stukaj w znaczek',
    left: (shakes: number) => `Jeszcze ${shakes}`,
  },
  'en-001': { shake: 'Shake your phone, or tap the emblem', left: (shakes) => `${shakes} more` },
});

/** So many shakes end the game. */
const maximum = 10;

interface ShakeItProps {
  /** Called once, after the last shake. */
  ReachMaxShakes?(): Onward;
  /** The phone was shaken, or the emblem tapped, which does the same. */
  OnShakeButtonClick?(): unknown;
}

/** A random place along one side of the play area, moved back by `size` if the emblem would stick out. */
function randomPlace(room: number, size: number): number {
  const place = Math.floor(Math.random() * room);
  return place + size > room ? place - size : place;
}

/** The shaking itself: the emblem jumps about with every shake. */
export function ShakeIt(props: ShakeItProps) {
  const at = useContext(OwnPlace);
  const shakes = useSignal(0);
  const emblem = useRef<HTMLButtonElement>(null);

  const shake = () => {
    const area = emblem.current?.parentElement;
    if (shakes.peek() >= maximum || !emblem.current || !area) return;
    const { offsetWidth, offsetHeight, style } = emblem.current;
    style.left = `${randomPlace(area.clientWidth, offsetWidth)}px`;
    style.top = `${randomPlace(area.clientHeight, offsetHeight)}px`;
    style.transform = `rotate(${180 + Math.floor(Math.random() * 541)}deg)`;
    shakes.value++;
    props.OnShakeButtonClick?.();
    if (shakes.peek() === maximum) return props.ReachMaxShakes?.();
  };
  const latest = useRef(shake);
  latest.current = shake;
  useWork('ShakeIt', async (left) => {
    const detector = await shakeDetector();
    if (!detector || left.aborted) return;
    left.addEventListener(
      'abort',
      detector.watch(() => forShopperAt(at, () => latest.current())),
    );
  });

  const shakeByTap = () => {
    background('ShakeIt', async () => (await shakeDetector())?.allow?.());
    return shake();
  };
  return (
    <div class="shake-it">
      <div class="center-content-container">
        <p>{t.shake}</p>
        <button type="button" class="moving-pollit" ref={emblem} aria-label={t.shake} onClick={shakeByTap}>
          <img src={Pollit3} alt="" />
        </button>
        <Spoken>{shakes.value > 0 && t.left(maximum - shakes.value)}</Spoken>
      </div>
    </div>
  );
}
