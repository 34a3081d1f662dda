import { facility } from './facility.ts';
import { Mobile_OperatingSystem } from './Mobile_OperatingSystem.ts';

export interface DeviceFacts {
  /** The same text on every start of the app on this phone. */
  hardwareId: string;
  operatingSystem: Mobile_OperatingSystem;
  /** Such as "13.4.1". */
  systemVersion: string;
  /** The platform's name as the shell gives it: "android", "ios", "web". */
  platform: string;
  /** The version of the packaged app; empty in a browser. */
  appVersion: string;
  /** The number under which this package was built; empty in a browser. */
  appBuild: string;
}

const systems = {
  android: Mobile_OperatingSystem.Android,
  ios: Mobile_OperatingSystem.iOS,
  windows: Mobile_OperatingSystem.Windows,
};

async function factsOfThePhone(): Promise<DeviceFacts> {
  const [{ Device }, { App }] = await Promise.all([import('@capacitor/device'), import('@capacitor/app')]);
  const [{ identifier }, info, app] = await Promise.all([Device.getId(), Device.getInfo(), App.getInfo()]);
  return {
    hardwareId: identifier,
    operatingSystem: systems[info.operatingSystem as keyof typeof systems] ?? Mobile_OperatingSystem.Other,
    systemVersion: info.osVersion,
    platform: info.platform,
    appVersion: app.version,
    appBuild: app.build,
  };
}

const systemsInUserAgents = [
  [Mobile_OperatingSystem.Android, /Android ([\d.]+)/],
  [Mobile_OperatingSystem.iOS, /(?:iPhone|iPad).*? OS ([\d_]+)/],
  [Mobile_OperatingSystem.Windows, /Windows NT ([\d.]+)/],
] as const;

function factsOfTheBrowser(): DeviceFacts {
  const { userAgent } = navigator;
  const found = systemsInUserAgents.find(([, form]) => form.test(userAgent));
  return {
    // A browser has no identifier of its own.
    hardwareId: madeIdentifier(),
    operatingSystem: found?.[0] ?? Mobile_OperatingSystem.Other,
    systemVersion: found?.[1].exec(userAgent)?.[1]?.replaceAll('_', '.') ?? '',
    platform: 'web',
    appVersion: '',
    appBuild: '',
  };
}

const identifierKey = 'Device.Id';
let identifier: string | undefined;

/** Made on first use, and kept as long as the app's data. */
function madeIdentifier(): string {
  identifier ??= globalThis.localStorage?.getItem(identifierKey) ?? crypto.randomUUID();
  try {
    globalThis.localStorage?.setItem(identifierKey, identifier);
  } catch {
    // On a full phone it lasts as long as the page.
  }
  return identifier;
}

const findFacts = facility<DeviceFacts>('DeviceFacts', {
  native: factsOfThePhone,
  browser: factsOfTheBrowser,
});
let facts: Promise<DeviceFacts> | undefined;

export function deviceFacts(): Promise<DeviceFacts> {
  facts ??= findFacts().then((found) => found as DeviceFacts);
  return facts;
}
