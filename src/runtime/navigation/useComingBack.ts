import { untracked, useSignalEffect } from '@preact/signals';
import { useContext, useEffect, useRef } from 'preact/hooks';
import { onLifeCycle } from '../work/lifeCycle.ts';
import { isOnShow } from '../work/whereabouts.ts';
import { OwnPlace } from './OwnPlace.ts';

/** Calls back when the shopper comes back to where the component stands, or to the app while that is on show. */
export function useComingBack(callback: () => unknown): void {
  const at = useContext(OwnPlace);
  const latest = useRef(callback);
  latest.current = callback;
  const wasOnShow = useRef(true);
  useSignalEffect(() => {
    const isBack = isOnShow(at) && !wasOnShow.current;
    wasOnShow.current = isOnShow(at);
    if (isBack) untracked(latest.current);
  });
  useEffect(() => onLifeCycle('resume', () => isOnShow(at) && latest.current()), []);
}
