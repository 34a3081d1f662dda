import type { ComponentChildren } from 'preact';
import { AgainButton } from './AgainButton.tsx';
import { Heard } from './Heard.tsx';

/** Shown in place of a part of a screen that could not be loaded. */
export const TryAgain = ({ children, again }: { children: ComponentChildren; again(): unknown }) => (
  <p role="status">
    <Heard>{children}</Heard> <AgainButton again={again} look="btn-text" />
  </p>
);
