import { useEffect, useRef } from 'preact/hooks';
import { previousScreen } from './navigation.ts';

const handlers: (() => void)[] = [];

/** While the component is there, the phone's back key does this instead of going back. */
export function useBackKey(handler: () => void): void {
  const latest = useRef(handler);
  latest.current = handler;
  useEffect(() => {
    const own = () => latest.current();
    handlers.push(own);
    return () => handlers.splice(handlers.indexOf(own), 1);
  }, []);
}

export function pressBackKey(): void {
  const latest = handlers.at(-1) ?? previousScreen;
  latest();
}
