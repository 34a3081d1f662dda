import type { Onward } from '../../runtime/work/Way.ts';
import { Icon } from '../icons/Icon.tsx';
import type { IconName } from '../icons/icons.ts';

interface BottomBarItemProps {
  icon: IconName;
  label: string;
  /** The section that it leads to is on show. */
  isActive?: boolean;
  onClick(): Onward;
}

export const BottomBarItem = ({ icon, label, isActive, onClick }: BottomBarItemProps) => (
  <button
    type="button"
    class="bottom-bar-item"
    aria-current={isActive ? 'page' : undefined}
    onClick={() => onClick()}
  >
    <Icon name={icon} />
    <span>{label}</span>
  </button>
);
