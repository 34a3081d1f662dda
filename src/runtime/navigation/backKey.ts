import { useEffect, useRef, useState } from 'preact/hooks';
import type { Onward } from '../work/Way.ts';

interface BackHandler {
  /** A host is drawn before what it holds, so the latest one lies on top. */
  order: number;
  goBack(): Onward;
}

const handlers = new Set<BackHandler>();
let drawn = 0;

/** While the component is there, the phone's back key and back gesture do this instead of going back. */
export function useBackKey(handler: () => Onward): void {
  const latest = useRef(handler);
  latest.current = handler;
  const [order] = useState(() => ++drawn);
  useEffect(() => {
    const own = { order, goBack: () => latest.current() };
    handlers.add(own);
    return () => handlers.delete(own);
  }, [order]);
}

/** What the back key does now; undefined when nobody has taken it over. */
export const backHandler = (): (() => Onward) | undefined =>
  [...handlers].reduce<BackHandler | undefined>(
    (top, own) => (top && top.order > own.order ? top : own),
    undefined,
  )?.goBack;
