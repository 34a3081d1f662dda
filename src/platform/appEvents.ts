import { isNativeShell } from './facility.ts';

interface AppEvents {
  resumed(): void;
  backKeyPressed(): void;
}

/** What the phone tells an app beyond what it tells a page. */
export function watchApp({ resumed, backKeyPressed }: AppEvents): void {
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') resumed();
  });
  document.addEventListener('backbutton', backKeyPressed);
  if (isNativeShell)
    void import('@capacitor/app').then(({ App }) => App.addListener('backButton', backKeyPressed));
}
