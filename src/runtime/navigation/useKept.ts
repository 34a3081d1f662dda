import { type Signal, useSignal, useSignalEffect } from '@preact/signals';
import { useState } from 'preact/hooks';
import { signedInUser } from '../calls/session.ts';
import { depth } from './entries.ts';
import { currentPlace } from './navigation.ts';

/** A key for something on the screen on show. It holds the customer, so that the next one does not find it. */
export const keyHere = (name: string) => `${signedInUser.peek()} ${depth()} ${name}`;

const kept = new Map<string, unknown>();

/**
 * Something that the shopper has set on a screen, such as a search: it is still there when they come back. Without a
 * name it is not kept.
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
