import { Mobile_OperatingSystem } from './Mobile_OperatingSystem.ts';

type OperatingSystem =
  typeof Mobile_OperatingSystem.iOS | typeof Mobile_OperatingSystem.Android | 'Windows Phone' | 'unknown';

/** The phone's system, at once. */
export function GetOperatingSystemJS(): OperatingSystem {
  const { userAgent, maxTouchPoints } = navigator;
  // Phones with Windows also call themselves Android and iPhone.
  if (/Windows Phone/i.test(userAgent)) return 'Windows Phone';
  if (/Android/i.test(userAgent)) return Mobile_OperatingSystem.Android;
  // An iPad says that it is a Mac, but no Mac has a touch screen.
  const isTablet = /Macintosh/.test(userAgent) && maxTouchPoints > 1;
  return isTablet || /iPad|iPhone|iPod/.test(userAgent) ? Mobile_OperatingSystem.iOS : 'unknown';
}
