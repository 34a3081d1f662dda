import { type IconName, icons } from './icons.ts';

interface IconProps {
  name: IconName;
  /** For screen readers, unless a text beside it says the same. */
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
