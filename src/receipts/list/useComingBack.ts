import { useContext, useEffect, useRef } from 'preact/hooks';
import { OwnPlace } from '../../runtime/taps/OwnPlace.ts';
import { useReturn } from '../../runtime/taps/useReturn.ts';
import { isOnShow } from '../../runtime/taps/whereabouts.ts';
import { onLifeCycle } from '../../runtime/work/lifeCycle.ts';

/** Calls back when the shopper comes back to this place, or to the app while it is on show. */
export function useComingBack(callback: () => unknown): void {
  const at = useContext(OwnPlace);
  const latest = useRef(callback);
  latest.current = callback;
  useReturn(callback);
  useEffect(() => onLifeCycle('resume', () => isOnShow(at) && latest.current()), []);
}
