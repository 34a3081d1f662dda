import type { BrowserPlugin } from '@capacitor/browser';
import { facility } from '../facility.ts';
import { fromPlugin } from '../fromPlugin.ts';

/** Shows a page from outside on top of the app. Closing it leads back to where the shopper was. */
export interface InAppBrowser {
  open(address: string): Promise<void>;
}

export const inAppBrowser = facility<InAppBrowser>('InAppBrowser', {
  native: fromPlugin('Browser', (browser: BrowserPlugin) => ({ open: (url) => browser.open({ url }) })),
});
