import { Way } from '../runtime/work/Way.ts';
import { facility } from './facility.ts';

/** This app's own page, the switch of the phone's position, and this app's notifications. */
type SettingsPage = 'application_details' | 'location' | 'notification_id';

/** Opens pages of the phone's own settings. */
export interface PhoneSettings {
  open(page: SettingsPage): Promise<unknown>;
}

const phoneSettings = facility<PhoneSettings>('PhoneSettings', {
  native: async () => {
    const { NativeSettings, AndroidSettings, IOSSettings } = await import('capacitor-native-settings');
    const pages = {
      application_details: [AndroidSettings.ApplicationDetails, IOSSettings.App],
      // An iPhone has no public address for the switch itself: the store refuses apps that open it.
      location: [AndroidSettings.Location, IOSSettings.App],
      notification_id: [AndroidSettings.AppNotification, IOSSettings.AppNotification],
    } as const;
    return {
      open: (page) => {
        const [optionAndroid, optionIOS] = pages[page];
        return NativeSettings.open({ optionAndroid, optionIOS });
      },
    };
  },
});

export const hasPhoneSettings = async () => (await phoneSettings()) !== undefined;

/** Opens a page of the phone's settings. `next` leads on when the shopper comes back from there. */
export const toPhoneSettings = (page: SettingsPage, next?: () => Way): Way =>
  new Way(page, async () => {
    await (await phoneSettings())?.open(page);
    return next?.();
  });
