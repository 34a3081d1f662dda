import type { ComponentChildren } from 'preact';

/**
 * Tells those who do not see it what has changed. It stands there before the text comes: a screen reader may miss
 * one that arrives with its text.
 */
export const Spoken = ({ children }: { children: ComponentChildren }) => (
  <p class="visually-hidden" role="status">
    {children}
  </p>
);
