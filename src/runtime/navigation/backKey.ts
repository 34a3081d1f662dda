import { useContext, useLayoutEffect, useRef, useState } from 'preact/hooks';
import type { Onward } from '../work/Way.ts';
import { isOnShow } from '../work/whereabouts.ts';
import { OwnPlace } from './OwnPlace.ts';

interface BackHandler {
  /**
   * Counts up with each component that is drawn. A popup is drawn after its page, so the highest number lies on top.
   */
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

/** Whether the component stands in a section of the screen that is not on show. */
const isHidden = ({ at }: BackHandler) => isOnShow(at.split('/')[0] ?? '') && !isOnShow(at);

/** What the back key does now; undefined when it just goes back. */
export const backHandler = (): (() => Onward) | undefined =>
  [...handlers]
    .filter((own) => !isHidden(own))
    .sort((one, other) => one.order - other.order)
    .at(-1)?.goBack;
