import type { ComponentChildren } from 'preact';
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { noticesSoFar } from './makeRoom.ts';

interface StepHeadingProps {
  /** `h2` where the screen has a title of its own. */
  heading?: 'h1' | 'h2';
  children: ComponentChildren;
}

/** The heading of a step, or of its outcome. It takes the focus, so that it is read out. */
export function StepHeading({ heading: Heading = 'h1', children }: StepHeadingProps) {
  const heading = useRef<HTMLHeadingElement>(null);
  // At once: any later, it could take the focus from a field that the shopper types into already.
  useLayoutEffect(() => heading.current?.focus({ preventScroll: true }), []);
  useEffect(() => void noticesSoFar.value++, []);
  return (
    <Heading class="step-heading" tabIndex={-1} ref={heading}>
      {children}
    </Heading>
  );
}
