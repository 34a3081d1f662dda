import type { FirebaseMessagingPlugin } from '@capacitor-firebase/messaging';
import { facility } from '../facility.ts';
import { fromPlugin } from '../fromPlugin.ts';

/** The shopper does not want messages. */
export class PushRefused extends Error {
  override name = 'PushRefused';
}

export interface PushMessaging {
  /**
   * Asks the shopper where the phone demands it, and gives the token under which this phone is reached. Rejects
   * with `PushRefused` when the shopper does not allow it.
   */
  register(): Promise<string>;
  unregister(): Promise<void>;
  /** Listens for messages that arrive while the app is open, as they were sent. Returns a function that ends it. */
  listen(listener: (message: unknown) => void): () => void;
}

const ofThePhone = (plugin: FirebaseMessagingPlugin): PushMessaging => ({
  register: async () => {
    const { receive } = await plugin.requestPermissions();
    if (receive !== 'granted') throw new PushRefused('push messages are not allowed on this phone');
    return (await plugin.getToken()).token;
  },
  unregister: () => plugin.deleteToken(),
  listen: (listener) => {
    const listening = plugin.addListener('notificationReceived', ({ notification }) => {
      const { title, body, data } = notification;
      listener({ title, body, ...(data as object | undefined) });
    });
    return () => void listening.then((handle) => handle.remove());
  },
});

export const pushMessaging = facility<PushMessaging>('PushMessaging', {
  native: fromPlugin('FirebaseMessaging', ofThePhone),
});
