import type { ComponentChildren } from 'preact';

/** Takes the place of a step while the back end is at work. */
export const Busy = ({ children }: { children: ComponentChildren }) => (
  <div class="sign-in-busy" role="status">
    <span class="spinner" />
    {children}
  </div>
);
