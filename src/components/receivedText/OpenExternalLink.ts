/*
 * Sends the links inside an element out of the app, by a changed address on Android and by a tap
 * handler on iOS. It sees only links already in the page, so it has to run after the text is
 * written.
 */
import { externalPrefix, openExternal } from '../../platform/app/openExternal.ts';
import { GetOperatingSystemJS } from '../../platform/GetOperatingSystemJS.ts';
import { Mobile_OperatingSystem } from '../../platform/Mobile_OperatingSystem.ts';
import { forShopper } from '../../runtime/work/run.ts';
import { trace } from '../../runtime/work/trace.ts';

export function openLinksOutside(WidgetId: string, isMarked: (address: string) => boolean): void {
  const element = document.getElementById(WidgetId);
  if (!element) trace('OpenExternalLink', 'Element from input parameters was not found!');
  const system = GetOperatingSystemJS();
  for (const link of element?.querySelectorAll<HTMLAnchorElement>('a[href]') ?? []) {
    // Without the check, a second call would put the prefix before an address twice.
    if (system === Mobile_OperatingSystem.Android && !isMarked(link.href))
      link.href = externalPrefix + link.href;
    // Assigning `onclick` replaces an earlier handler, so repeated calls still open a link once.
    if (system === Mobile_OperatingSystem.iOS)
      link.onclick = (event) => {
        event.preventDefault();
        void forShopper(() => openExternal(link.href));
      };
  }
}

/** Makes the links of a drawn text open outside the app. */
export const OpenExternalLink = (WidgetId: string) =>
  openLinksOutside(WidgetId, (address) => address.startsWith(externalPrefix));
