import { facility } from '../facility.ts';

/** Keeps texts where the phone does not clear them away when it runs out of room. */
export interface SafePlace {
  read(key: string): Promise<string | null>;
  write(key: string, text: string): Promise<void>;
}

export const safePlace = facility<SafePlace>('SafePlace', {
  native: async () => {
    const { Preferences } = await import('@capacitor/preferences');
    return {
      read: async (key) => (await Preferences.get({ key })).value,
      write: (key, value) => Preferences.set({ key, value }),
    };
  },
});
