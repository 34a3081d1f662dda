import { mkdir, mkdtemp, readFile, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { forbidBackups } from './forbidBackups.ts';
import { openLinks } from './openLinks.ts';
import { remove_permissions } from './remove_permissions.ts';

const manifest = 'platforms/android/app/src/main/AndroidManifest.xml';
const permission = 'com.google.android.gms.permission.AD_ID';
const declared = `<uses-permission android:name="${permission}" />`;
const home = process.cwd();

beforeEach(async () => process.chdir(await mkdtemp(join(tmpdir(), 'manifest-'))));
afterEach(() => process.chdir(home));

test.each([
  {
    name: 'removes the declaration and nothing around it',
    before: `<a>\n  ${declared}\n</a>`,
    after: '<a>\n  \n</a>',
  },
  { name: 'removes the first of two', before: declared + declared, after: declared },
  {
    name: 'leaves every other form',
    before: `<uses-permission android:name="${permission}"/><uses-permission android:name='${permission}' />`,
    after: `<uses-permission android:name="${permission}"/><uses-permission android:name='${permission}' />`,
  },
])('$name', async ({ before, after }) => {
  await mkdir(dirname(manifest), { recursive: true });
  await writeFile(manifest, before);
  await remove_permissions();
  expect(await readFile(manifest, 'utf8')).toBe(after);
});

test('a safeguard that does not take effect ends the packaging', async () => {
  await mkdir(dirname(manifest), { recursive: true });
  await writeFile(manifest, '<manifest><application android:allowBackup="true"></application></manifest>');
  await forbidBackups();
  expect(await readFile(manifest, 'utf8')).toContain('android:allowBackup="false"');
  await writeFile(manifest, '<manifest></manifest>');
  await expect(forbidBackups()).rejects.toThrow('allowBackup');
  await expect(openLinks('app.example')).rejects.toThrow('</activity>');
});

test('tells about a missing manifest, and makes none', async () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  await remove_permissions();
  expect(told).toHaveBeenCalledOnce();
  await expect(readFile(manifest)).rejects.toThrow();
});
