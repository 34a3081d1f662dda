import type { ComponentChildren } from 'preact';

/**
 * A change that only screen readers tell. Keep it on the page before there is a text: a screen reader may miss an
 * element that appears together with its text.
 */
export const Spoken = ({ children }: { children: ComponentChildren }) => (
  <p class="visually-hidden" role="status">
    {children}
  </p>
);
