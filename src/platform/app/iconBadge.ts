import { facility } from '../facility.ts';

export interface IconBadge {
  clear(): Promise<void>;
}

/** The number on the app's icon. Browsers have it for an app that was added to the home screen. */
export const iconBadge = facility<IconBadge>('IconBadge', {
  browser: () => ('clearAppBadge' in navigator ? { clear: () => navigator.clearAppBadge() } : undefined),
});
