import { facility } from '../facility.ts';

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
  /** Hears every message that arrives while the app is open, as it was sent; the answer ends it. */
  listen(listener: (message: unknown) => void): () => void;
}

async function pushMessagingOfThePhone(): Promise<PushMessaging> {
  const { PushNotifications } = await import('@capacitor/push-notifications');
  return {
    register: async () => {
      const { receive } = await PushNotifications.requestPermissions();
      if (receive !== 'granted') throw new PushRefused('push messages are not allowed on this phone');
      const token = Promise.withResolvers<string>();
      const listeners = await Promise.all([
        PushNotifications.addListener('registration', ({ value }) => token.resolve(value)),
        PushNotifications.addListener('registrationError', ({ error }) => token.reject(new Error(error))),
      ]);
      await PushNotifications.register();
      return token.promise.finally(() => listeners.map((listener) => listener.remove()));
    },
    unregister: () => PushNotifications.unregister(),
    listen: (listener) => {
      const listening = PushNotifications.addListener('pushNotificationReceived', ({ title, body, data }) =>
        listener({ title, body, ...data }),
      );
      return () => void listening.then((handle) => handle.remove());
    },
  };
}

export const pushMessaging = facility<PushMessaging>('PushMessaging', { native: pushMessagingOfThePhone });
