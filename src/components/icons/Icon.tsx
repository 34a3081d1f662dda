import { type IconName, icons } from './icons.ts';

interface IconProps {
  name: IconName;
  /** What it tells, where no text beside it does. */
  label?: string;
  class?: string;
}

export function Icon({ name, label, class: extended }: IconProps) {
  return (
    <svg
      class={extended ? `icon ${extended}` : 'icon'}
      viewBox="0 0 24 24"
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={!label}
    >
      <path d={icons[name]} />
    </svg>
  );
}
