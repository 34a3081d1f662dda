import { toAddress } from '../../runtime/navigation/navigation.ts';
import { readAddress } from '../../runtime/navigation/screen.ts';
import { urlOf } from '../../runtime/values/urlOf.ts';
import { forShopper } from '../../runtime/work/run.ts';
import { trace } from '../../runtime/work/trace.ts';
import { Way } from '../../runtime/work/Way.ts';
import { isNativeShell } from '../facility.ts';
import { inAppBrowser } from './inAppBrowser.ts';

/** Links in received texts carry this in front of their address when they are to be opened outside. */
export const externalPrefix = 'external:';

const allowed = ['https:', 'http:', 'mailto:', 'tel:', 'sms:', 'market:', 'itms-apps:'];

const isPage = (address: URL) => address.protocol === 'https:' || address.protocol === 'http:';

/** Compares no `origin`: on an iPhone the app lies at `capacitor://localhost`, whose origin is "null". */
const isFrom = (base: URL | Location, { protocol, host }: URL) =>
  protocol === base.protocol && host === base.host;

/** The address to open; undefined for one that only pretends to lead somewhere, such as a script. */
export function outsideAddress(address: string, base: string): URL | undefined {
  let bare = address.trim();
  while (bare.startsWith(externalPrefix)) bare = bare.slice(externalPrefix.length);
  const found = urlOf(bare, base);
  return found && (allowed.includes(found.protocol) || isFrom(new URL(base), found)) ? found : undefined;
}

const isOwn = (address: URL) => isFrom(location, address);
const isScreen = (address: URL) => isOwn(address) && readAddress(address.href) !== undefined;
/**
 * Whether a link points into the text that it stands in, as in a table of contents. Some of these are marked as
 * outside links.
 */
const isPlaceInText = (address: URL) => isOwn(address) && address.href.includes('#');

/** Authors write "#rabat-50%" as well, where the percent sign stands for itself. */
const nameIn = (hash: string) =>
  hash.slice(1).replace(/(?:%[0-9a-f]{2})+/gi, (bytes) => {
    try {
      return decodeURIComponent(bytes);
    } catch {
      return bytes;
    }
  });

/** Scrolls without the browser, which would add an entry to the history, and so stop every way back. */
function scrollToPlace({ hash }: URL): void {
  const name = nameIn(hash);
  const named = name ? document.getElementById(name) : document.querySelector('main');
  const place = named ?? document.getElementsByName(name)[0];
  for (let part = place?.closest('details'); part; part = part.parentElement?.closest('details'))
    part.open = true;
  place?.scrollIntoView();
}

/**
 * Opens an address outside the app: in the phone's browser, its mail program, its telephone, a store. An address of
 * one of the app's screens opens that screen.
 */
export const openExternal = (address: string) => wayOut(address, leaveFor);

/** Opens the address of a push message. It may name one of the app's screens as it is known outside, on another host. */
export function openDeepLink(address: string): Way | undefined {
  const found = urlOf(address, location.href);
  return found && isPage(found) && readAddress(found.href)
    ? toAddress(found.pathname + found.search)
    : openExternal(address);
}

/** The same as `openExternal`, but shows a page on top of the app where the phone can do that. */
export const openInApp = (address: string) =>
  wayOut(address, async (found) => {
    const browser = isPage(found) && !isOwn(found) ? await inAppBrowser() : undefined;
    return browser ? browser.open(found.href) : leaveFor(found);
  });

function wayOut(address: string, open: (found: URL) => void | Promise<void>): Way | undefined {
  const found = outsideAddress(address, location.href);
  if (!found) {
    trace('openExternal', 'this address is not opened', address);
    return undefined;
  }
  // Outside, it would open the app a second time.
  if (isScreen(found) && !isPlaceInText(found)) return toAddress(found.pathname + found.search);
  return new Way(address, () => open(found));
}

function leaveFor(found: URL): void {
  if (isPlaceInText(found)) scrollToPlace(found);
  // The native shell hands every address but its own to the phone.
  else if (isNativeShell || !isPage(found)) location.assign(found);
  else window.open(found, '_blank', 'noopener');
}

/** Sends every link through `openExternal`, also those in received texts. */
export function watchOutsideLinks(): void {
  document.addEventListener('click', (event) => {
    // Not only an `a`: an area of a picture can be a link as well, and on iPhones a part of a formula.
    const address = (event.target as Element).closest?.(':any-link')?.getAttribute('href');
    const found = address && urlOf(address, location.href);
    const isFile = found && isOwn(found) && !isPlaceInText(found) && !isScreen(found);
    if (!found || isFile || event.defaultPrevented) return;
    event.preventDefault();
    void forShopper(() => openExternal(address));
  });
}
