import type { ComponentChildren } from 'preact';
import './fullScreenCard.css';

interface CaFullScreenCardProps {
  ExtendedClasses?: string;
  /** The placeholder `FullScreenCard`. */
  children?: ComponentChildren;
}

/** A strip whose ground reaches the edges of the screen, across the page's margins. */
export function CaFullScreenCard({ ExtendedClasses = '', children }: CaFullScreenCardProps) {
  return <div class={`full-screen-card ${ExtendedClasses}`}>{children}</div>;
}
