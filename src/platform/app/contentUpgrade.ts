import { deferred } from '../../runtime/work/deferred.ts';
import type { UpgradeProgress } from '../../runtime/work/lifeCycle.ts';
import { isNativeShell } from '../facility.ts';

/** What the service worker says while it stores the app's content for use without a connection. */
export interface ProgressMessage {
  upgradeProgress: UpgradeProgress;
}

/** Asks a downloaded version to take over. */
export type ActivateMessage = 'activate';

/**
 * Keeps the app's content on the phone. A new version downloads while the old one works, and takes over at
 * the next start: then the page is loaded anew before anything is shown.
 */
export async function watchContent(progressed: (progress: UpgradeProgress) => void): Promise<void> {
  // The native shell has its content packaged. A page without a certificate may have no worker.
  if (isNativeShell || !import.meta.env.PROD || !navigator.serviceWorker) return;
  navigator.serviceWorker.addEventListener('message', ({ data }: MessageEvent<ProgressMessage>) => {
    if (data.upgradeProgress) progressed(data.upgradeProgress);
  });
  const registration = await navigator.serviceWorker.getRegistration();
  if (registration?.waiting) await takeOver(registration.waiting);
  const register = () =>
    navigator.serviceWorker.register('/serviceWorker.js', { updateViaCache: 'none' }).catch((failure) => {
      console.warn('the app will not open without a connection', failure);
    });
  // On a slow line the whole content would hold up what the first screen waits for.
  if (document.readyState === 'complete') void register();
  else addEventListener('load', register, { once: true });
}

/** Whether a newer version is being downloaded. The first download of all brings none. */
export async function isUpgrading(): Promise<boolean> {
  const registration = await navigator.serviceWorker?.getRegistration();
  return Boolean(registration?.active && registration.installing);
}

/** Ends only when the browser does not change the versions in time: then the old one goes on. */
function takeOver(worker: ServiceWorker): Promise<void> {
  const { promise, resolve } = deferred();
  const patience = AbortSignal.timeout(3_000);
  patience.addEventListener('abort', () => resolve());
  navigator.serviceWorker.addEventListener('controllerchange', () => location.reload(), { signal: patience });
  worker.postMessage('activate' satisfies ActivateMessage);
  return promise;
}
