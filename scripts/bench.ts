import { globSync, readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { createServer, preview } from 'vite';
import { backEndBesideTheApp } from './backEndBesideTheApp.ts';
import { benchStart } from './benchStart.ts';
import { findBrowser } from './findBrowser.ts';
import { step } from './step.ts';

const print = (what: string, figure: number, unit: string) =>
  console.log(`${what.padEnd(60)} ${figure.toFixed(1).padStart(9)} ${unit}`);

step('vite', 'build', '--logLevel', 'warn');
const server = await preview({ plugins: [backEndBesideTheApp], preview: { port: 0 }, logLevel: 'error' });
const address = server.resolvedUrls?.local[0] ?? '';
const firstScript = /src="\/(assets\/[^"]+)"/.exec(readFileSync('dist/index.html', 'utf8'))?.[1] ?? '';
print('first script, compressed', gzipSync(readFileSync(`dist/${firstScript}`)).length / 1000, 'kB');

for (const [what, milliseconds] of Object.entries(await benchStart(address))) print(what, milliseconds, 'ms');

// Each page of the bench measures one matter in the browser, and leaves its results there.
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
const sources = await createServer({ plugins: [backEndBesideTheApp], logLevel: 'error' });
await sources.listen();
for (const file of globSync('bench/*.html')) {
  await page.goto(`${sources.resolvedUrls?.local[0]}${file}`);
  const results = await page.waitForFunction(
    () => (globalThis as { results?: Record<string, number> }).results,
  );
  for (const [what, milliseconds] of Object.entries((await results.jsonValue()) ?? {}))
    print(what, milliseconds, 'ms');
}
await sources.close();

await browser.close();
await server.close();
