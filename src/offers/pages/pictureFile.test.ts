import { expect, test } from 'vitest';
import { pictureFile } from './pictureFile.ts';

test.each([
  { name: 'Żurek 1/2 l', content: [0x89, 0x50], file: 'Żurek-1-2-l.png', type: 'image/png' },
  { name: '../Masło', content: [0x3c, 0x73], file: '-Masło.svg', type: 'image/svg+xml' },
])('the picture of $name becomes $file', ({ name, content, file, type }) => {
  expect(pictureFile(name, new Uint8Array(content))).toMatchObject({ name: file, type });
});

test('a file that is no picture is not shared', () => {
  expect(() => pictureFile('Masło', new Uint8Array())).toThrow();
});
