import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { beforeEach, expect, test, vi } from 'vitest';
import { screen } from '../runtime/navigation/screen.ts';

/** What the plugins' own code for Android offers, as the shell tells it to the page. */
function headerOf(directory: string) {
  const file = readdirSync(directory, { recursive: true, encoding: 'utf8' }).find((name) =>
    name.endsWith('Plugin.java'),
  );
  const code = readFileSync(join(directory, file ?? ''), 'utf8');
  const methods = [...code.matchAll(/@PluginMethod[^{]*?public (?:synchronized )?void (\w+)/g)].map(
    ([, name]) => name ?? '',
  );
  const name = /@CapacitorPlugin\(\s*name = "(\w+)"/.exec(code)?.[1];
  // Every plugin inherits this one.
  const listening = { name: 'addListener', rtype: 'none' };
  return { name, methods: [...methods.map((method) => ({ name: method, rtype: 'promise' })), listening] };
}

const headers = [
  ...['@capacitor-firebase/analytics', '@capacitor-firebase/crashlytics', '@capacitor-firebase/performance'],
  ...['@capacitor-firebase/messaging', '@capawesome/capacitor-badge', '@capacitor/app'],
]
  .map((name) => `node_modules/${name}/android/src/main/java`)
  .concat('scripts/native/android')
  .map(headerOf);

const answers: Record<string, unknown> = {
  'FirebaseMessaging.requestPermissions': { receive: 'granted' },
  'FirebaseMessaging.getToken': { token: 'abc' },
  'SmsReader.listen': { message: 'Twój kod: 482913\nFA+9qCX9VSu' },
  'Badge.isSupported': { isSupported: true },
};
const called = vi.fn();
const listeners = new Map<string, (event: unknown) => void>();

const shell = {
  PluginHeaders: headers,
  isNativePlatform: () => true,
  nativePromise: async (plugin: string, method: string, options: unknown) => {
    called(`${plugin}.${method}`, options);
    return answers[`${plugin}.${method}`];
  },
  nativeCallback: (_: string, __: string, { eventName }: { eventName: string }, hear: () => void) => {
    listeners.set(eventName, hear);
    return '1';
  },
};

vi.stubGlobal('androidBridge', {});
vi.stubGlobal('Capacitor', shell);
beforeEach(() => called.mockClear());

test('an app that was packaged without the services does without them', async () => {
  shell.PluginHeaders = [];
  const { analyticsCollector } = await import('./reports/analyticsCollector.ts');
  const { pushMessaging } = await import('./app/pushMessaging.ts');
  expect([await analyticsCollector(), await pushMessaging()]).toEqual([undefined, undefined]);
  shell.PluginHeaders = headers;
});

test('events, failures and times reach the services', async () => {
  const { analyticsCollector } = await import('./reports/analyticsCollector.ts');
  const { crashReporter } = await import('./reports/crashReporter.ts');
  const { performanceTraces } = await import('./reports/performanceTraces.ts');
  await (await analyticsCollector())?.setEnabled(true);
  await (await analyticsCollector())?.logEvent('login', { method: 'sms' });
  await (await crashReporter())?.logError('it broke');
  await (await performanceTraces())?.start('Store');
  expect(called.mock.calls).toEqual([
    ['FirebaseAnalytics.setEnabled', { enabled: true }],
    ['FirebaseAnalytics.logEvent', { name: 'login', params: { method: 'sms' } }],
    ['FirebaseCrashlytics.recordException', { message: 'it broke' }],
    ['FirebasePerformance.startTrace', { traceName: 'Store' }],
  ]);
});

test('push messages and links are heard and opened', async () => {
  const { pushMessaging } = await import('./app/pushMessaging.ts');
  const { deepLinks } = await import('./app/deepLinks.ts');
  const messaging = await pushMessaging();
  expect(await messaging?.register()).toBe('abc');
  const heard = vi.fn();
  messaging?.listen(heard);
  (await deepLinks())?.listen(heard);
  await vi.waitFor(() => expect(listeners.size).toBe(3));
  const notification = { title: 'New', data: { deepLink: 'https://example.com/' } };
  listeners.get('notificationReceived')?.({ notification });
  listeners.get('notificationActionPerformed')?.({ notification });
  screen('Leaflet', { flow: 'Offers' });
  listeners.get('appUrlOpen')?.({ url: 'https://shop.example/Zivrana/Leaflet?Id=4' });
  listeners.get('appUrlOpen')?.({ url: 'https://shop.example//example.com/Leaflet' });
  expect(heard.mock.calls).toEqual([
    [{ title: 'New', body: undefined, deepLink: 'https://example.com/' }],
    ['https://example.com/'],
    ['/Zivrana/Leaflet?Id=4'],
  ]);
});

test('the number on the icon goes', async () => {
  const { iconBadge } = await import('./app/iconBadge.ts');
  await (await iconBadge())?.clear();
  expect(called).toHaveBeenLastCalledWith('Badge.clear', undefined);
});

test('the code comes out of its SMS', async () => {
  const { smsReader } = await import('./senses/smsReader.ts');
  const reader = await smsReader();
  const left = new AbortController();
  expect(await reader?.listen(left.signal)).toMatchObject({ success: true, code: '482913' });
  answers['SmsReader.listen'] = Promise.reject({ code: 'TIMEOUT', message: 'no message came' });
  const error = { code: 'TIMEOUT', message: 'no message came' };
  expect(await reader?.listen(left.signal)).toEqual({ success: false, code: '', error });
});
