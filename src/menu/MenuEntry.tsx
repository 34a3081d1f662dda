import { useSignal } from '@preact/signals';
import { logTap } from '../shell/bars/logTap.ts';
import { Icon } from '../theme/icons/Icon.tsx';
import type { IconName } from '../theme/icons/icons.ts';
import './menu.css';

interface MenuEntryProps {
  icon: IconName;
  label: string;
  /** What it does, or how it is set now. */
  hint?: string;
  /** Names the tap in the customer's history. */
  Message?: string;
  open(): unknown;
}

/** A line of a menu, which is an `ul.list`. */
export function MenuEntry({ icon, label, hint, Message, open }: MenuEntryProps) {
  const isOpening = useSignal(false);
  const onClick = async () => {
    // What it opens may wait for an answer first. A second tap would open it twice.
    if (isOpening.peek()) return;
    isOpening.value = true;
    if (Message) logTap(Message);
    try {
      await open();
    } finally {
      isOpening.value = false;
    }
  };
  return (
    <li>
      <button type="button" class="more-menu-item" aria-busy={isOpening.value} onClick={onClick}>
        <Icon name={icon} />
        <span>
          {label}
          {hint && <small class="hint">{hint}</small>}
        </span>
      </button>
    </li>
  );
}
