import type { ComponentChildren } from 'preact';
import { AgainButton } from './AgainButton.tsx';

/** Stands for a part of a screen that could not be fetched, while the rest of it can be used. */
export const TryAgain = ({ children, again }: { children: ComponentChildren; again(): unknown }) => (
  <p role="status">
    {children} <AgainButton again={again} look="btn-text" />
  </p>
);
