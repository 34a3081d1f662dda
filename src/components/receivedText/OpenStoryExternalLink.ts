import { externalPrefix } from '../../platform/app/openExternal.ts';
import { openLinksOutside } from './OpenExternalLink.ts';

/** The same for the links of a story, which is drawn once and shown many times. */
export const OpenStoryExternalLink = (WidgetId: string) =>
  openLinksOutside(WidgetId, (address) => address.includes(externalPrefix));
