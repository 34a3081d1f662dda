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
  /** What one taps; a small sign when left out. */
  mark?: ComponentChildren;
  children: ComponentChildren;
}

/** A tap on its mark opens a balloon that says more, the next tap closes it. */
export function Explanation({ title, mark, children }: ExplanationProps) {
  const balloon = useId();
  const place = useRef<HTMLDivElement>(null);
  // Lists have a hundred of these: what is in them comes when it is asked for.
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
