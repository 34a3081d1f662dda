import type { ComponentChildren } from 'preact';
import { texts } from '../../runtime/values/texts.ts';
import './bottomBar.css';

const t = texts({ 'pl-PL': { menu: 'Menu główne' }, 'en-001': { menu: 'Main menu' } });

interface BottomBarProps {
  Left: ComponentChildren;
  Right: ComponentChildren;
  /** The raised button in the middle. */
  Center: ComponentChildren;
  CenterLabel?: ComponentChildren;
}

function BottomBar({ Left, Right, Center, CenterLabel, variant }: BottomBarProps & { variant: string }) {
  return (
    <nav class={`bottom-bar ${variant}`} aria-label={t.menu}>
      <div class="bottom-bar__left-links">{Left}</div>
      <div class="bottom-bar__center-cta">
        <div class="center-cta__shape" />
        <div class="center-cta__image">{Center}</div>
        <div class="center-cta__label" aria-hidden>
          {CenterLabel}
        </div>
      </div>
      <div class="bottom-bar__right-links">{Right}</div>
    </nav>
  );
}

/** The bar with the emblem in its middle. */
export const BottomBar_Zivrana_pollit = (props: BottomBarProps) => (
  <BottomBar {...props} variant="bottom-button-default" />
);

/** The bar with the round close button in its middle. */
export const BottomBar_Zivrana_close = (props: BottomBarProps) => (
  <BottomBar {...props} variant="bottom-button-close" />
);
