import { untracked, useSignalEffect } from '@preact/signals';
import { useContext, useRef } from 'preact/hooks';
import { OwnPlace } from './OwnPlace.ts';
import { isOnShow } from './whereabouts.ts';

/** Calls back when the shopper comes back to where the component stands. */
export function useReturn(callback: () => unknown): void {
  const at = useContext(OwnPlace);
  const wasOnShow = useRef(true);
  useSignalEffect(() => {
    const isBack = isOnShow(at) && !wasOnShow.current;
    wasOnShow.current = isOnShow(at);
    if (isBack) untracked(callback);
  });
}
