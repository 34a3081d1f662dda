import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import './conversation.css';

/** Up to this distance from the end, in pixels, the customer still counts as reading the latest message. */
const near = 40;

/** Keeps the end of a conversation in view while it grows, unless the customer has scrolled up. */
export function NewestInView({ children }: { children: ComponentChildren }) {
  const conversation = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const scroller = conversation.current?.closest('.layout');
    if (!conversation.current || !scroller) return;
    let isAtEnd = true;
    /** The end before the latest growth: a photo that loads moves it, though the customer has not scrolled. */
    let end = 0;
    const notice = () => {
      isAtEnd = scroller.scrollTop > end - near;
    };
    // A customer who opens the sent form, above the messages, wants to read it.
    const stay = ({ target }: Event) => {
      if ((target as Element).closest('summary')) isAtEnd = false;
    };
    // Photos load later than their messages, and the keyboard covers half of the screen.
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
