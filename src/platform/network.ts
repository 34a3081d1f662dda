import { signal } from '@preact/signals-core';

/** Whether the phone has a connection. The back end may still be out of reach. */
export const isOnline = signal(globalThis.navigator?.onLine ?? true);

export function watchNetwork(): void {
  const update = () => {
    isOnline.value = navigator.onLine;
  };
  addEventListener('online', update);
  addEventListener('offline', update);
  update();
}

interface NetworkInformation {
  effectiveType?: string;
}

/** Such as "4g"; empty when the browser does not tell. */
export function connectionType(): string {
  const { connection } = globalThis.navigator as Navigator & { connection?: NetworkInformation };
  return connection?.effectiveType ?? '';
}
