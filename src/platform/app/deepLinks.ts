import type { FirebaseMessagingPlugin } from '@capacitor-firebase/messaging';
import { readAddress } from '../../runtime/navigation/screen.ts';
import { facility } from '../facility.ts';

export interface DeepLinks {
  /** Listens for taps on push messages and links to screens outside the app, including the tap that started it. */
  listen(listener: (address: string) => void): void;
}

/** The screen's address within the app. The phone gives its public one, on another host. */
function screenAddress(url: string): string | undefined {
  const { pathname, search } = new URL(url);
  return readAddress(url) && pathname + search;
}

async function deepLinksOfThePhone(): Promise<DeepLinks> {
  const [{ App }, { ofPlugin }] = await Promise.all([import('@capacitor/app'), import('../nativePlugin.ts')]);
  return {
    listen: (listener) => {
      void App.addListener('appUrlOpen', ({ url }) => {
        const address = screenAddress(url);
        if (address) listener(address);
      });
      void ofPlugin('FirebaseMessaging', (messaging: FirebaseMessagingPlugin) =>
        messaging.addListener('notificationActionPerformed', ({ notification }) => {
          const { deepLink } = (notification.data ?? {}) as { deepLink?: unknown };
          if (deepLink) listener(String(deepLink));
        }),
      );
    },
  };
}

export const deepLinks = facility<DeepLinks>('DeepLinks', { native: deepLinksOfThePhone });
