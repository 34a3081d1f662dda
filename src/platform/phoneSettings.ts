import { facility } from './facility.ts';

/** Opens pages of the phone's own settings. */
export interface PhoneSettings {
  /** "notification_id" is the page of this app's notifications. */
  open(page: 'notification_id'): Promise<unknown>;
}

export const phoneSettings = facility<PhoneSettings>('PhoneSettings', {
  native: async () => {
    const { NativeSettings, AndroidSettings, IOSSettings } = await import('capacitor-native-settings');
    return {
      open: () =>
        NativeSettings.open({
          optionAndroid: AndroidSettings.AppNotification,
          optionIOS: IOSSettings.AppNotification,
        }),
    };
  },
});
