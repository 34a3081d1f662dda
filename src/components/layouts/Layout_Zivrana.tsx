import type { ComponentChildren } from 'preact';
import { HeaderRow, type HeaderRowProps } from './HeaderRow.tsx';
import './layout.css';
import { PullToRefresh } from './PullToRefresh.tsx';
import { SkipLinks } from './SkipLinks.tsx';
import { type LayoutProps, nameOf, useLayout } from './useLayout.ts';
import { usePushNotices } from './usePushNotices.ts';

export interface Layout_ZivranaProps extends LayoutProps, HeaderRowProps {
  IsWhiteHeader?: boolean;
  /** A strip below the header's row. */
  headerContent?: ComponentChildren;
  /** The placeholder `content`. */
  children?: ComponentChildren;
  /** The footer, which stays in view. */
  bottom?: ComponentChildren;
  /** Refreshes the content when it is pulled down. The spinner turns until this has ended. */
  OnPullToRefresh?(): unknown;
}

/** The frame of most screens. */
export function Layout_Zivrana(props: Layout_ZivranaProps) {
  const { IsWhiteHeader, headerContent, children, bottom, OnPullToRefresh, ExtendedClass = '' } = props;
  const layout = useLayout(props);
  usePushNotices();
  return (
    <div class={`layout ${IsWhiteHeader ? 'whiteheader ' : ''}${ExtendedClass}`} ref={layout}>
      <header class="header">
        <SkipLinks />
        <HeaderRow {...props} />
        {headerContent && <div class="header-content">{headerContent}</div>}
        {OnPullToRefresh && <PullToRefresh OnPull={OnPullToRefresh} />}
      </header>
      <main class="content" tabIndex={-1} aria-label={nameOf(props)}>
        {children}
      </main>
      <footer class="footer">{bottom}</footer>
    </div>
  );
}
