import { beforeEach, expect, test, vi } from 'vitest';
import { playNativeShell } from '../../test/nativeShell.ts';
import { screen } from '../runtime/navigation/screen.ts';

const answers: Record<string, unknown> = {
  'FirebaseMessaging.requestPermissions': { receive: 'granted' },
  'FirebaseMessaging.getToken': { token: 'abc' },
  'Badge.isSupported': { isSupported: true },
};
const services = ['analytics', 'crashlytics', 'performance', 'messaging'];
const { shell, headers, called, callbacks } = playNativeShell(
  [
    ...services.map((name) => `@capacitor-firebase/${name}`),
    ...['@capawesome/capacitor-badge', '@capacitor/app'],
  ],
  answers,
);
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
  await vi.waitFor(() => expect(callbacks.size).toBe(3));
  const notification = { title: 'New', data: { deepLink: 'https://example.com/' } };
  callbacks.get('notificationReceived')?.({ notification });
  callbacks.get('notificationActionPerformed')?.({ notification });
  screen('Leaflet', { flow: 'Offers' });
  callbacks.get('appUrlOpen')?.({ url: 'https://shop.example/Zivrana/Leaflet?Id=4' });
  callbacks.get('appUrlOpen')?.({ url: 'https://shop.example//example.com/Leaflet' });
  expect(heard.mock.calls).toEqual([
    [{ title: 'New', body: undefined, deepLink: 'https://example.com/' }],
    ['https://example.com/'],
    ['/Zivrana/Leaflet?Id=4'],
  ]);
});

test('the number on the icon goes, and no iPhone asks whether it may be there', async () => {
  const { iconBadge } = await import('./app/iconBadge.ts');
  answers['Badge.checkPermissions'] = { display: 'prompt' };
  await (await iconBadge())?.clear();
  expect(called).not.toHaveBeenCalledWith('Badge.clear', undefined);
  answers['Badge.checkPermissions'] = { display: 'granted' };
  await (await iconBadge())?.clear();
  expect(called).toHaveBeenLastCalledWith('Badge.clear', undefined);
});

test('a press of the back key counts once, and the app is left before its page is hidden', async () => {
  const page = new EventTarget();
  vi.stubGlobal('document', page);
  const backKeyPressed = vi.fn();
  const { isInFront, watchApp } = await import('./app/appEvents.ts');
  watchApp({ resumed: () => {}, backKeyPressed });
  await vi.waitFor(() => expect(callbacks.has('appStateChange')).toBe(true));
  callbacks.get('backButton')?.({ canGoBack: true });
  page.dispatchEvent(new Event('backbutton'));
  expect(backKeyPressed).toHaveBeenCalledOnce();
  callbacks.get('appStateChange')?.({ isActive: false });
  expect(isInFront.value).toBe(false);
});
