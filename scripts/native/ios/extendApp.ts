import { readFile } from 'node:fs/promises';
import { change } from '../change.ts';

/** Keeps the app's data out of backups, and hands push messages on to their plugin. */
export async function extendApp(): Promise<void> {
  const part = await readFile('scripts/native/ios/AppDelegate.part.swift', 'utf8');
  const start = '        return true\n    }\n';
  await change(
    'platforms/ios/App/App/AppDelegate.swift',
    ['import Capacitor\n', 'import Capacitor\nimport UserNotifications\n'],
    [', UIApplicationDelegate {', ', UIApplicationDelegate, UNUserNotificationCenterDelegate {'],
    [
      start,
      `        forbidBackups()\n        UNUserNotificationCenter.current().delegate = self\n${start}\n${part}`,
    ],
  );
}
