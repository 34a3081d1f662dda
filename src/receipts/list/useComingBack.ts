import { untracked, useSignalEffect } from '@preact/signals';
import { useContext, useEffect, useRef } from 'preact/hooks';
import { OwnPlace } from '../../runtime/taps/OwnPlace.ts';
import { isOnShow } from '../../runtime/taps/whereabouts.ts';
import { onLifeCycle } from '../../runtime/work/lifeCycle.ts';

/** Calls back when the shopper comes back to this place, or to the app while it is on show. */
export function useComingBack(callback: () => unknown): void {
  const at = useContext(OwnPlace);
  const latest = useRef(callback);
  latest.current = callback;
  const wasOnShow = useRef(true);
  useSignalEffect(() => {
    const isBack = isOnShow(at) && !wasOnShow.current;
    wasOnShow.current = isOnShow(at);
    if (isBack) untracked(() => latest.current());
  });
  useEffect(() => onLifeCycle('resume', () => wasOnShow.current && latest.current()), []);
}
