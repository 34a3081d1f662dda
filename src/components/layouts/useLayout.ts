import { type Signal, untracked, useSignal, useSignalEffect } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import { useContext, useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { StatusBarColor } from '../../platform/display/statusBar.ts';
import { isOnline } from '../../platform/network.ts';
import { keepScroll } from '../../runtime/navigation/keepScroll.ts';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { background } from '../../runtime/work/run.ts';
import { isOnShow } from '../../runtime/work/whereabouts.ts';
import { showFavicon } from './showFavicon.ts';

export interface LayoutProps {
  /** Further classes of the whole screen, such as `layout-background-yellow`. */
  ExtendedClass?: string;
  /** The screen's heading, where it is a text. Then the window has it too. */
  title?: ComponentChildren;
  /** The phone has lost its connection, or has it again. */
  NetworkStatusChanged?(IsOnline: boolean): void;
}

/** The title as a text. The content has it too: it may get the focus, and is then read out. */
export const nameOf = ({ title }: LayoutProps) => (typeof title === 'string' ? title : undefined);

/** Tells the styles how high the bars are, so that what has the focus is never hidden behind them. */
function watchBars(layout: HTMLElement, headerHeight: Signal<string>): () => void {
  const heights = new ResizeObserver((entries) => {
    for (const { target, borderBoxSize } of entries) {
      const height = `${borderBoxSize[0]?.blockSize ?? 0}px`;
      layout.style.setProperty(`--${target.localName}-height`, height);
      if (target.localName === 'header') headerHeight.value = height;
      // Buttons may come while somebody types.
      else layout.querySelector(':is(input, textarea):focus')?.scrollIntoView({ block: 'nearest' });
    }
  });
  for (const bar of layout.querySelectorAll(':scope > :is(header, footer)')) heights.observe(bar);
  return () => heights.disconnect();
}

/** A new screen takes the focus, so that its title is read out, unless one of its fields has it already. */
function takeFocus(layout: HTMLElement): void {
  const main = layout.querySelector('main');
  const title = layout.querySelector<HTMLElement>('h1[tabindex]') ?? main;
  const isFree = document.activeElement === document.body || document.activeElement === main;
  if (isFree) title?.focus({ preventScroll: true });
}

/**
 * What has the focus may go, such as a question with its answer, or be disabled while its answer is sent. What is left
 * around it takes the focus: from the page's body, a keyboard or a screen reader would begin again at the top.
 */
function keepFocus(layout: HTMLElement): () => void {
  let place: HTMLElement[] = [];
  layout.addEventListener('focusin', (event) => {
    place = event.composedPath() as HTMLElement[];
  });
  const changes = new MutationObserver(() => {
    if (!document.activeElement?.matches('body, :disabled')) return;
    // A label is no place of its own: it belongs to the field that is disabled.
    const left = place.find((element) => element.checkVisibility() && !element.closest(':disabled, label'));
    if (!left || left === place[0]) return;
    left.tabIndex = -1;
    left.focus({ preventScroll: true });
  });
  changes.observe(layout, { childList: true, subtree: true, attributeFilter: ['disabled'] });
  return () => changes.disconnect();
}

/**
 * The main screen has several layouts at once: the one on show names the window, and messages stand below its
 * header. Gives the place for the header's height.
 */
function useWindow(title: string | undefined): Signal<string> {
  const at = useContext(OwnPlace);
  const headerHeight = useSignal('0px');
  const latest = useSignal(title);
  latest.value = title;
  useSignalEffect(() => {
    if (!isOnShow(at)) return;
    document.title = latest.value ? `${latest.value} – Zivrana` : 'Zivrana';
    document.documentElement.style.setProperty('--shown-header-height', headerHeight.value);
  });
  return headerHeight;
}

/** What every layout does when its screen opens and as long as it stands. Gives the reference to its root. */
export function useLayout(props: LayoutProps) {
  const { ExtendedClass, title, NetworkStatusChanged } = props;
  const headerHeight = useWindow(nameOf(props));
  const root = useRef<HTMLDivElement>(null);

  useEffect(() => {
    background('StatusBarColor', StatusBarColor);
    showFavicon();
    return root.current ? watchBars(root.current, headerHeight) : undefined;
  }, []);

  // A title may come with the screen's data.
  const hasTitle = Boolean(title);
  useEffect(() => {
    if (root.current) takeFocus(root.current);
  }, [hasTitle]);

  // Before anything in the layout takes the focus.
  useLayoutEffect(() => (root.current ? keepFocus(root.current) : undefined), []);

  useLayoutEffect(() => {
    const layout = root.current;
    // The main screen has several layouts, each in a section with an id of its own.
    return layout ? keepScroll(layout, layout.parentElement?.id ?? '') : undefined;
  }, []);

  // Endless movements such as those of placeholders wait until the screen itself has come to rest. Another
  // look of the screen begins anew.
  useEffect(() => {
    root.current?.removeAttribute('data-start-animation');
    const timer = setTimeout(() => root.current?.setAttribute('data-start-animation', ''), 500);
    return () => clearTimeout(timer);
  }, [ExtendedClass]);

  const known = useRef(isOnline.peek());
  useSignalEffect(() => {
    const IsOnline = isOnline.value;
    if (IsOnline === known.current) return;
    known.current = IsOnline;
    untracked(() => NetworkStatusChanged?.(IsOnline));
  });

  return root;
}
