import type { VNode } from 'preact';
import { logTap } from '../common/analytics/logTap.ts';
import { Icon } from '../components/icons/Icon.tsx';
import type { IconName } from '../components/icons/icons.ts';
import type { Onward } from '../runtime/work/Way.ts';
import './menu.css';

interface MenuEntryProps {
  /** The name of an icon, or a picture. */
  icon: IconName | VNode;
  label: string;
  /** What it is for, or its present setting. */
  hint?: string;
  /** The name of the tap in the customer events. */
  Message?: string;
  open(): Onward;
}

/** A line of a menu, which is an `ul.list`. */
export function MenuEntry({ icon, label, hint, Message, open }: MenuEntryProps) {
  const tapped = () => {
    if (Message) logTap(Message);
    return open();
  };
  return (
    <li>
      <button type="button" class="more-menu-item" onClick={tapped}>
        {typeof icon === 'string' ? <Icon name={icon} /> : icon}
        <span>
          {label}
          {hint && <small class="hint">{hint}</small>}
        </span>
      </button>
    </li>
  );
}
