import type { ComponentChildren } from 'preact';
import { useId, useRef, useState } from 'preact/hooks';
import { useBackKey } from '../runtime/navigation/backKey.ts';
import { texts } from '../runtime/values/texts.ts';
import { Icon } from './icons/Icon.tsx';
import './explanation.css';

const t = texts({ 'pl-PL': { close: 'Zamknij' }, 'en-001': { close: 'Close' } });

interface ExplanationProps {
  /** What is explained, in the balloon's first line. */
  title: string;
  /** What opens the balloon; an icon when left out. */
  mark?: ComponentChildren;
  children: ComponentChildren;
}

/** A button that opens and closes a balloon with an explanation. */
export function Explanation({ title, mark, children }: ExplanationProps) {
  const balloon = useId();
  const place = useRef<HTMLDivElement>(null);
  // Lists have a hundred of these, so the balloon is drawn only while it is open.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <button type="button" class="explanation-mark" popovertarget={balloon}>
        {mark ?? <Icon name="info" label={title} />}
      </button>
      <div
        class="explanation"
        id={balloon}
        ref={place}
        popover="auto"
        onBeforeToggle={({ newState }) => setOpen(newState === 'open')}
      >
        {isOpen && (
          <>
            <CloseByBackKey close={() => place.current?.hidePopover()} />
            <p>
              <b>{title}</b>
              <br />
              {children}
            </p>
            <button
              type="button"
              class="explanation-close"
              popovertarget={balloon}
              popovertargetaction="hide"
              aria-label={t.close}
            >
              <Icon name="close" />
            </button>
          </>
        )}
      </div>
    </>
  );
}

/** A component of its own, because only an open balloon listens to the key. */
function CloseByBackKey({ close }: { close(): void }) {
  useBackKey(() => void close());
  return null;
}
