import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import './conversation.css';

/** How far from the end somebody may be who still reads the latest message, in pixels. */
const near = 40;

/** Keeps the end of a conversation in view while it grows, unless somebody has scrolled up to read. */
export function NewestInView({ children }: { children: ComponentChildren }) {
  const conversation = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const scroller = conversation.current?.closest('.layout');
    if (!conversation.current || !scroller) return;
    let isAtEnd = true;
    /** Where the end was when the sizes were last looked at. A photo may have come since, and nobody has scrolled. */
    let end = 0;
    const notice = () => {
      isAtEnd = scroller.scrollTop > end - near;
    };
    // Whoever opens the form above the messages wants to read it.
    const stay = ({ target }: Event) => {
      if ((target as Element).closest('summary')) isAtEnd = false;
    };
    // Photos come later than their messages, and the keyboard takes half of the screen.
    const sizes = new ResizeObserver(() => {
      end = scroller.scrollHeight - scroller.clientHeight;
      if (isAtEnd) scroller.scrollTop = end;
    });
    sizes.observe(conversation.current);
    sizes.observe(scroller);
    conversation.current.addEventListener('click', stay);
    scroller.addEventListener('scroll', notice, { passive: true });
    return () => {
      sizes.disconnect();
      scroller.removeEventListener('scroll', notice);
    };
  }, []);
  return (
    <div class="chat" ref={conversation}>
      {children}
    </div>
  );
}
