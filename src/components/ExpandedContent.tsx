/*
 * Shows a section whose open state lives in a signal of its own. The button flips it and tells the
 * parent through Status, while a changed IsOpen from the parent sets it without calling Status.
 */
import { useSignal } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import { useEffect, useId } from 'preact/hooks';
import { Icon } from './icons/Icon.tsx';
import './expandedContent.css';

interface ExpandedContentProps {
  ExtendedClasses?: string;
  IsOpen?: boolean;
  /**
   * Shown while the section is open, so it labels the click that closes it.
   */
  OpenLabel?: string;
  ClosedLabel?: string;
  children?: ComponentChildren;
  Status?(IsOpen: boolean): unknown;
}

/** A section that opens and closes with a round button on the line below it. */
export function ExpandedContent(props: ExpandedContentProps) {
  const { ExtendedClasses = '', IsOpen = false, OpenLabel, ClosedLabel, children, Status } = props;
  const isOpen = useSignal(IsOpen);
  const content = useId();
  // useSignal takes IsOpen only at the first render, so later changes have to be copied. A render
  // with the same IsOpen leaves the shopper's own choice alone.
  useEffect(() => {
    isOpen.value = IsOpen;
  }, [IsOpen, isOpen]);

  const ToggleContentOnClick = () => {
    // Flipped before Status is called, so that the parent hears the new state.
    isOpen.value = !isOpen.value;
    return Status?.(isOpen.value);
  };
  return (
    <section class={`expanded-content ${isOpen.value ? 'expanded-content--open' : ''} ${ExtendedClasses}`}>
      <div class="expanded-content__content" id={content}>
        <div>{children}</div>
      </div>
      <button
        type="button"
        class="expanded-content-toggle"
        aria-expanded={isOpen.value}
        aria-controls={content}
        onClick={ToggleContentOnClick}
      >
        <span class="expanded-content__interaction-area">
          <span class="interaction-area__button">
            <Icon name="chevronDown" />
          </span>
        </span>
        <span class="expanded-content__label">{isOpen.value ? OpenLabel : ClosedLabel}</span>
      </button>
    </section>
  );
}
