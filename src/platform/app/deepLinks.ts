import { facility } from '../facility.ts';

export interface DeepLinks {
  /** Hears the address of every push message that is tapped outside the app, also of the one that started it. */
  listen(listener: (address: string) => void): void;
}

export const deepLinks = facility<DeepLinks>('DeepLinks', {
  native: async () => {
    const { PushNotifications } = await import('@capacitor/push-notifications');
    return {
      listen: (listener) =>
        void PushNotifications.addListener('pushNotificationActionPerformed', ({ notification }) => {
          const { deepLink } = notification.data ?? {};
          if (deepLink) listener(String(deepLink));
        }),
    };
  },
});
