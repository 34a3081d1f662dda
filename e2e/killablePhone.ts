import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { chromium, type Page } from '@playwright/test';

const browser = process.env.CHROMIUM ?? '/usr/bin/chromium';

/** A phone that can be cut off at any moment, and keeps only what is on its disk. */
export function killablePhone(address: string) {
  const directory = mkdtempSync(join(tmpdir(), 'phone-'));
  let end = async () => {};

  async function start(): Promise<Page> {
    const options = [
      '--headless=new',
      '--no-sandbox',
      '--remote-debugging-port=0',
      '--lang=pl-PL',
      '--accept-lang=pl-PL',
    ];
    const program = spawn(browser, [...options, `--user-data-dir=${directory}`, 'about:blank'], {
      detached: true,
      stdio: ['ignore', 'ignore', 'pipe'],
    });
    const ended = once(program, 'exit');
    end = async () => {
      process.kill(-(program.pid as number), 'SIGKILL');
      await ended;
    };
    for await (const line of createInterface(program.stderr)) {
      const [, found] = /listening on (ws:\S+)/.exec(line) ?? [];
      if (!found) continue;
      const [context] = (await chromium.connectOverCDP(found)).contexts();
      const page = (await context?.newPage()) as Page;
      await page.setViewportSize({ width: 412, height: 839 });
      await page.goto(address);
      return page;
    }
    throw new Error('the browser did not start');
  }

  return { start, end: () => end() };
}
