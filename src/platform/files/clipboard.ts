import { facility } from '../facility.ts';

export interface ClipboardReader {
  /** Rejects when the phone's owner or system refuses it. */
  readText(): Promise<string>;
}

export const clipboard = facility<ClipboardReader>('Clipboard', {
  native: async () => {
    const { Clipboard } = await import('@capacitor/clipboard');
    return { readText: async () => (await Clipboard.read()).value };
  },
  browser: () => navigator.clipboard,
});
