import type { BadgePlugin } from '@capawesome/capacitor-badge';
import { facility } from '../facility.ts';
import { fromPlugin } from '../fromPlugin.ts';

export interface IconBadge {
  clear(): Promise<void>;
}

/** The number on the app's icon. Browsers have it for an app that was added to the home screen. */
export const iconBadge = facility<IconBadge>('IconBadge', {
  native: fromPlugin('Badge', (plugin: BadgePlugin) => ({
    clear: async () => {
      // Not every Android home screen shows a number.
      if (!(await plugin.isSupported()).isSupported) return;
      // Without this, there is none on an iPhone either, and the plugin would ask for it.
      if ((await plugin.checkPermissions()).display === 'granted') await plugin.clear();
    },
  })),
  browser: () => (navigator.clearAppBadge ? { clear: async () => navigator.clearAppBadge?.() } : undefined),
});
