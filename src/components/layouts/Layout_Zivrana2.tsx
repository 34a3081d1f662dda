import type { ComponentChildren } from 'preact';
import { HeaderRow, type HeaderRowProps } from './HeaderRow.tsx';
import './layout.css';
import { ZivranaHeader, type ZivranaHeaderProps } from '../bars/ZivranaHeader.tsx';
import { PullToRefresh } from './PullToRefresh.tsx';
import { SkipLinks } from './SkipLinks.tsx';
import { type LayoutProps, nameOf, useLayout } from './useLayout.ts';

export interface Layout_Zivrana2Props extends LayoutProps, HeaderRowProps, ZivranaHeaderProps {
  /** The placeholder `content`. */
  children?: ComponentChildren;
  bottom?: ComponentChildren;
  /** Refreshes the content when it is pulled down. */
  OnPullToRefresh?(): unknown;
}

/** The frame with store bar and bell. Most screens use it through the shell's `ZivranaCustomLayout_…`. */
export function Layout_Zivrana2(props: Layout_Zivrana2Props) {
  const { children, bottom, OnPullToRefresh, ExtendedClass = '' } = props;
  const layout = useLayout(props);
  return (
    <div class={`layout ${ExtendedClass}`} ref={layout}>
      <header class="header">
        <SkipLinks />
        <ZivranaHeader {...props} />
        <HeaderRow {...props} />
        {OnPullToRefresh && <PullToRefresh OnPull={OnPullToRefresh} />}
      </header>
      <main class="content" tabIndex={-1} aria-label={nameOf(props)}>
        {children}
      </main>
      {bottom && <footer class="footer">{bottom}</footer>}
    </div>
  );
}
