import { type Signal, useSignal, useSignalEffect } from '@preact/signals';
import { useState } from 'preact/hooks';
import { signedInUser } from '../calls/session.ts';
import { depth } from './entries.ts';
import { currentPlace } from './navigation.ts';

/** Names something of the screen on show. Nobody finds what another customer has left there. */
export const keyHere = (name: string) => `${signedInUser.peek()} ${depth()} ${name}`;

const kept = new Map<string, unknown>();

/**
 * What the shopper has set on a screen, such as a search: whoever comes back finds it as they left it. Without a name it
 * goes with the screen.
 */
export function useKept<T>(name: string | undefined, initial: T): Signal<T> {
  const [key] = useState(() => name && keyHere(name));
  const isReturn = key && currentPlace.peek()?.isReturn && kept.has(key);
  const own = useSignal(isReturn ? (kept.get(key) as T) : initial);
  useSignalEffect(() => {
    if (key) kept.set(key, own.value);
  });
  return own;
}
