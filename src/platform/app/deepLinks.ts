import type { FirebaseMessagingPlugin } from '@capacitor-firebase/messaging';
import { facility } from '../facility.ts';

export interface DeepLinks {
  /** Hears the address of every push message that is tapped outside the app, also of the one that started it. */
  listen(listener: (address: string) => void): void;
}

const ofThePhone = (plugin: FirebaseMessagingPlugin): DeepLinks => ({
  listen: (listener) =>
    void plugin.addListener('notificationActionPerformed', ({ notification }) => {
      const { deepLink } = (notification.data ?? {}) as { deepLink?: unknown };
      if (deepLink) listener(String(deepLink));
    }),
});

export const deepLinks = facility<DeepLinks>('DeepLinks', {
  native: async () => (await import('../nativePlugin.ts')).ofPlugin('FirebaseMessaging', ofThePhone),
});
