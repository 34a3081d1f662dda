import { signal } from '@preact/signals';
import type { DeepLinks } from '../src/platform/app/deepLinks.ts';
import type { PushMessaging } from '../src/platform/app/pushMessaging.ts';
import type { Brightness } from '../src/platform/display/brightness.ts';
import type { SimulatedPhone } from '../src/platform/facility.ts';
import type { ShakeDetector } from '../src/platform/senses/shakeDetector.ts';
import { camera } from './camera.ts';
import { positionFacilities } from './position.ts';
import { services } from './services.ts';
import { captcha, readsCodes, smsReader } from './signIn.ts';

export const hasConnection = signal(true);
/** What the app has set; -1 while the phone decides. */
export const displayBrightness = signal(-1);
export const pushToken = signal('');

let app: Window | undefined;
const pushListeners = new Set<(message: unknown) => void>();

/** As the push service delivers a message: each of its values is a text. */
export const receivePush = (message: object) => {
  const texts = Object.entries(message).map(([name, value]) => [
    name,
    typeof value === 'string' ? value : JSON.stringify(value),
  ]);
  for (const listener of pushListeners) listener(Object.fromEntries(texts));
};

/** Presses the key that Android phones have and browsers lack. */
export const pressBackKey = () => app?.document.dispatchEvent(new Event('backbutton'));

export function setConnection(isOn: boolean): void {
  hasConnection.value = isOn;
  app?.dispatchEvent(new Event(isOn ? 'online' : 'offline'));
}

const brightness: Brightness = {
  get: async () => displayBrightness.value,
  set: async (wanted) => {
    displayBrightness.value = wanted;
  },
};

const pushMessaging: PushMessaging = {
  register: async () => {
    pushToken.value ||= crypto.randomUUID();
    return pushToken.value;
  },
  unregister: async () => {
    pushToken.value = '';
  },
  listen: (listener) => {
    pushListeners.add(listener);
    return () => pushListeners.delete(listener);
  },
};

let openDeepLink: ((address: string) => void) | undefined;

/** Taps a push message outside the app. */
export const tapPush = (deepLink: string) => openDeepLink?.(deepLink);

const deepLinks: DeepLinks = {
  listen: (listener) => {
    openDeepLink = listener;
  },
};

const shakeListeners = new Set<() => void>();

export const shakePhone = () => {
  for (const listener of shakeListeners) listener();
};

const shakeDetector: ShakeDetector = {
  watch: (listener) => {
    shakeListeners.add(listener);
    return () => shakeListeners.delete(listener);
  },
};

export const phone: SimulatedPhone = {
  facilities: {
    Brightness: brightness,
    PushMessaging: pushMessaging,
    DeepLinks: deepLinks,
    ShakeDetector: shakeDetector,
    Camera: camera,
    Captcha: captcha,
    get SmsReader() {
      return readsCodes.value ? smsReader : undefined;
    },
    ...positionFacilities,
    ...services,
  },
  connect: (opened) => {
    app = opened;
    pushListeners.clear();
    shakeListeners.clear();
    Object.defineProperty(opened.navigator, 'onLine', { get: () => hasConnection.value });
    const { fetch } = opened;
    opened.fetch = (...request) =>
      hasConnection.value ? fetch(...request) : Promise.reject(new TypeError('there is no connection'));
  },
};
