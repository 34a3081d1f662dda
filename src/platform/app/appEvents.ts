import { signal } from '@preact/signals-core';
import { isNativeShell } from '../facility.ts';

/** Whether the app is what the phone shows. */
export const isInFront = signal(true);

interface AppEvents {
  resumed(): void;
  backKeyPressed(): void;
}

/** What the phone tells an app beyond what it tells a page. */
export function watchApp({ resumed, backKeyPressed }: AppEvents): void {
  document.addEventListener('visibilitychange', () => {
    isInFront.value = document.visibilityState === 'visible';
    if (isInFront.value) resumed();
  });
  // The shell tells the page of every press as well: whoever hears both goes back twice.
  if (isNativeShell)
    void import('@capacitor/app').then(({ App }) => App.addListener('backButton', backKeyPressed));
  else document.addEventListener('backbutton', backKeyPressed);
}
