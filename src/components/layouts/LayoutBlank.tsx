import type { ComponentChildren } from 'preact';
import './layout.css';
import { type LayoutProps, nameOf, useLayout } from './useLayout.ts';
import { usePushNotices } from './usePushNotices.ts';

/** The frame of screens that draw the whole page themselves. */
export function LayoutBlank(props: LayoutProps & { children?: ComponentChildren }) {
  const { ExtendedClass = '', children } = props;
  const layout = useLayout(props);
  usePushNotices();
  return (
    <div class={`layout layout-blank ${ExtendedClass}`} ref={layout}>
      <main class="content" tabIndex={-1} aria-label={nameOf(props)}>
        {children}
      </main>
    </div>
  );
}
