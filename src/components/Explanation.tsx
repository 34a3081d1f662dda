import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { useBackKey } from '../runtime/navigation/backKey.ts';
import { texts } from '../runtime/values/texts.ts';
import { Icon } from './icons/Icon.tsx';
import { useModal } from './messages/useModal.ts';
import './explanation.css';

const t = texts({ 'pl-PL': { close: 'Zamknij' }, 'en-001': { close: 'Close' } });

interface ExplanationProps {
  /** What is explained, in the balloon's first line. */
  title: string;
  /** What opens the balloon; an icon when left out. */
  mark?: ComponentChildren;
  children: ComponentChildren;
}

/** A button that opens a balloon with an explanation. */
export function Explanation({ title, mark, children }: ExplanationProps) {
  /** Where the button stood when it was tapped, as long as the balloon is open. */
  const [tapped, setTapped] = useState<DOMRect>();
  return (
    <>
      <button
        type="button"
        class="explanation-mark"
        aria-haspopup="dialog"
        onClick={({ currentTarget }) => setTapped(currentTarget.getBoundingClientRect())}
      >
        {mark ?? <Icon name="info" label={title} />}
      </button>
      {tapped && (
        <Balloon title={title} above={tapped} close={() => setTapped(undefined)}>
          {children}
        </Balloon>
      )}
    </>
  );
}

interface BalloonProps {
  title: string;
  above: DOMRect;
  close(): void;
  children: ComponentChildren;
}

/** Any tap closes it, on the balloon or beside it. */
function Balloon({ title, above, close, children }: BalloonProps) {
  const dialog = useModal();
  useBackKey(() => void close());
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard has the Escape key for it.
    <dialog
      class="explanation"
      ref={dialog}
      style={{ '--mark-top': `${above.top}px`, '--mark-center': `${above.left + above.width / 2}px` }}
      aria-label={title}
      onClick={close}
      onCancel={close}
    >
      <div class="explanation-balloon">
        <p>
          <b>{title}</b>
          <br />
          {children}
        </p>
        <button type="button" aria-label={t.close}>
          <Icon name="close" />
        </button>
      </div>
    </dialog>
  );
}
