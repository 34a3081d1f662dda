import { afterEach, expect, test } from 'vitest';
import { documents } from './documents.ts';
import type { FileStore } from './files.ts';

afterEach(() => {
  globalThis.simulatedPhone = undefined;
});

test.each([
  { name: '12345.pdf', path: 'Download/12345.pdf' },
  { name: '2027/01/4711.pdf', path: 'Download/2027_01_4711.pdf' },
  { name: '../../Leaflets/1', path: 'Download/.._.._Leaflets_1' },
])('$name is kept as $path', async ({ name, path }) => {
  const written: string[] = [];
  const FileStore: Partial<FileStore> = { write: async (to) => void written.push(to) };
  globalThis.simulatedPhone = { facilities: { FileStore } };
  expect(await (await documents())?.save(name, new Uint8Array([1]))).toBe(path);
  expect(written).toEqual([path]);
});
