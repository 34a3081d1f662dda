import { readFile } from 'node:fs/promises';
import { change } from '../change.ts';

/** Keeps the app's data out of backups, and hands push messages on to their plugin. */
export async function extendApp(): Promise<void> {
  const part = await readFile('scripts/native/ios/AppDelegate.part.swift', 'utf8');
  const start = '        return true\n    }\n';
  await change('platforms/ios/App/App/AppDelegate.swift', [
    start,
    `        forbidBackups()\n${start}\n${part}`,
  ]);
}
