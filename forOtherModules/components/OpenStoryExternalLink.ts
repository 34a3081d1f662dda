import { openLinksOutside } from '../../src/components/receivedText/OpenExternalLink.ts';
import { externalPrefix } from '../../src/platform/app/openExternal.ts';

/** The same for the links of a story, which is drawn once and shown many times. */
export const OpenStoryExternalLink = (WidgetId: string) =>
  openLinksOutside(WidgetId, (address) => address.includes(externalPrefix));
