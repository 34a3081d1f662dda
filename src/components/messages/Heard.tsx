import type { ComponentChildren } from 'preact';
import { useEffect, useState } from 'preact/hooks';

interface HeardProps {
  /** Another value lets the words be said again. */
  message?: unknown;
  children: ComponentChildren;
}

/**
 * Words in a `role="status"` that may appear together with them. Screen readers only say what changes in a place that
 * they know, so for them the words come a moment later.
 */
export function Heard({ message = '', children }: HeardProps) {
  const [heard, setHeard] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => setHeard(message), 100);
    return () => clearTimeout(timer);
  }, [message]);
  return <span aria-hidden={heard !== message}>{children}</span>;
}
