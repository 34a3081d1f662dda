import { globSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';
import { expect, test } from 'vitest';
import { dependencies } from '../package.json' with { type: 'json' };

const sources = globSync('**/*.{ts,tsx,html}', { cwd: 'src' })
  .filter((file) => !file.endsWith('.test.ts'))
  .map((file) => ({ file: file.replaceAll(sep, '/'), code: readFileSync(join('src', file), 'utf8') }));

/** Whatever loads code from an address or a text, or shows a page within the page. Files of the app's own do not count. */
const bringsIn =
  /createElement\('(?:script|iframe)'|<iframe|'iframe'|srcdoc|document\.write|\beval\(|new Function\(|importScripts\(|new Worker\((?!new URL\(')|\bimport\((?!\s*')|serviceWorker\.register\((?!')/i;

/** Why no other site has a say in what they bring in. */
const known = {
  'components/receivedText/cleanMarkup.ts': 'only films of other hosts, in a sandbox',
  'offers/leaflets/AdobeDam.tsx': 'only the viewer’s page, in a sandbox',
  'offers/leaflets/eCatalog.html': 'the build writes the viewer’s address into it',
  'platform/captcha.ts': 'its address stands in the settings',
  'platform/reports/tagManager.ts': 'its host stands there, and the app’s own variables name the container',
};

test('what brings in code or pages from elsewhere keeps to “Strangers” in docs/decisions.md', () => {
  const found = sources.filter(({ code }) => bringsIn.test(code)).map(({ file }) => file);
  expect(found.sort()).toEqual(Object.keys(known));
});

test('a page in a frame reaches nothing of the phone’s shell', () => {
  // An iPhone's shell takes questions for calls, whichever frame asks them.
  expect(sources.filter(({ code }) => code.includes('allow-modals'))).toEqual([]);
  // Android hands these to every frame.
  const given = Object.keys(dependencies)
    .flatMap((name) => globSync(`node_modules/${name}/**/*.{java,kt}`))
    .concat(globSync('scripts/native/android/*.java'))
    .flatMap((file) => [...readFileSync(file, 'utf8').matchAll(/addJavascriptInterface\(\w+, "(\w+)"\)/g)])
    .map(([, name]) => name);
  const shell = readFileSync('scripts/native/android/MainActivity.java', 'utf8');
  const removed = [...shell.matchAll(/removeJavascriptInterface\("(\w+)"\)/g)].map(([, name]) => name);
  // The first only says that it is there, the second is for WebViews that are too old for the app.
  const harmless = ['CapacitorHttpAndroidInterface', 'androidBridge'];
  expect([...new Set(given)].sort()).toEqual([...harmless, ...removed].sort());
});
