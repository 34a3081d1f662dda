import { useContext, useLayoutEffect, useRef, useState } from 'preact/hooks';
import type { Onward } from '../work/Way.ts';
import { isOnShow } from '../work/whereabouts.ts';
import { OwnPlace } from './OwnPlace.ts';

interface BackHandler {
  /** A host is drawn before what it holds, so the latest one lies on top. */
  order: number;
  at: string;
  goBack(): Onward;
}

const handlers = new Set<BackHandler>();
let drawn = 0;

/** While the component is there, the phone's back key and back gesture do this instead of going back. */
export function useBackKey(handler: () => Onward): void {
  const latest = useRef(handler);
  latest.current = handler;
  const [order] = useState(() => ++drawn);
  const at = useContext(OwnPlace);
  // Before the first paint: a quick second press must not skip it.
  useLayoutEffect(() => {
    const own = { order, at, goBack: () => latest.current() };
    handlers.add(own);
    return () => handlers.delete(own);
  }, [order, at]);
}

/** Whether it stands in a section of the screen on show that another one has taken the place of. */
const isHidden = ({ at }: BackHandler) => isOnShow(at.split('/')[0] ?? '') && !isOnShow(at);

/** What the back key does now; undefined when nobody has taken it over. */
export const backHandler = (): (() => Onward) | undefined =>
  [...handlers]
    .filter((own) => !isHidden(own))
    .sort((one, other) => one.order - other.order)
    .at(-1)?.goBack;
