import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';

const browser = fileURLToPath(new URL('browser.py', import.meta.url));

async function freePort(): Promise<number> {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const address = server.address();
  server.close();
  return typeof address === 'object' ? (address?.port ?? 0) : 0;
}

/** Starts what drives WebKit, with a display that nobody sees. */
async function startDriver() {
  const screen = spawn('Xvfb', ['-displayfd', '3', '-screen', '0', '800x1000x24'], {
    stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
  });
  const [number] = await once(screen.stdio[3] as NodeJS.ReadableStream, 'data');
  const port = await freePort();
  const driver = spawn('WebKitWebDriver', [`--port=${port}`], {
    env: {
      ...process.env,
      DISPLAY: `:${String(number).trim()}`,
      LIBGL_ALWAYS_SOFTWARE: '1',
      // Where no desktop runs, the browser would start a bus of its own, and may wait for it forever.
      DBUS_SESSION_BUS_ADDRESS: 'disabled:',
    },
    stdio: 'ignore',
  });
  const address = `http://127.0.0.1:${port}`;
  while (!(await fetch(`${address}/status`).catch(() => undefined))) await pause(50);
  const end = async () => {
    driver.kill();
    // The browser ends with its display.
    screen.kill();
    await Promise.all([driver, screen].map((program) => once(program, 'exit')));
  };
  return { address, end };
}

type Orders = Record<string, unknown>[];

export type Phone = Awaited<ReturnType<typeof openPhone>>;

/**
 * Opens WebKit, the engine of iPhones, in a window of a phone's size. What the app stores lies in `folder`, for the next
 * time. `firstScript` runs in each page before its own.
 */
export async function openPhone(folder: string, firstScript: string) {
  const driver = await startDriver();
  async function ask(method: string, path: string, body?: object) {
    const answer = await fetch(`${driver.address}/session${path}`, {
      method,
      body: body && JSON.stringify(body),
    });
    const { value } = await answer.json();
    if (value?.error) throw new Error(`${value.error}: ${value.message}`);
    return value;
  }
  const browserOptions = { binary: browser, args: [folder, '390', '844', firstScript] };
  const capabilities = { alwaysMatch: { 'webkitgtk:browserOptions': browserOptions } };
  const { sessionId } = await ask('POST', '', { capabilities });
  const order = (method: string, path: string, body?: object) => ask(method, `/${sessionId}${path}`, body);
  const act = (type: string, id: string, actions: Orders) =>
    order('POST', '/actions', { actions: [{ type, id, actions }] });

  /** Runs a function in the page. */
  const run = <T, A extends unknown[]>(work: (...args: A) => T, ...args: A): Promise<Awaited<T>> =>
    order('POST', '/execute/sync', { script: `return (${work})(...arguments)`, args });

  /** The middle of the `at`th thing that has this text or label, unless something lies above it. */
  const placeOf = (name: string, at: number) =>
    run(
      (name, at) => {
        const named = [...document.querySelectorAll('button, a, label, input, h1, h2, h3, p')].filter(
          (one) =>
            one.checkVisibility({ visibilityProperty: true }) &&
            // Word joiners keep hyphens on their line.
            `${one.ariaLabel ?? ''} ${one.textContent}`
              .replace(/\u2060/g, '')
              .replace(/\s+/g, ' ')
              .includes(name),
        );
        const innermost = named.filter((one) => !named.some((other) => other !== one && one.contains(other)));
        const found = innermost.at(at);
        found?.scrollIntoView({ block: 'center', inline: 'center', behavior: 'instant' });
        const { left, right, top, bottom } = (found ?? document.body).getBoundingClientRect();
        const [x, y] = [(left + right) / 2, (top + bottom) / 2];
        const isOnTop = found?.contains(document.elementFromPoint(x, y));
        return isOnTop ? { x, y } : null;
      },
      name,
      at,
    );

  return {
    run,
    open: (address: string) => order('POST', '/url', { url: address }),
    back: () => order('POST', '/back', {}),

    /** Waits for something by its text or label, until it stands still. */
    async find(name: string, at = 0) {
      let before = { x: 0, y: 0 };
      for (const end = Date.now() + 20_000; Date.now() < end; await pause(100)) {
        const place = await placeOf(name, at);
        if (place && place.x === before.x && place.y === before.y) return place;
        before = place ?? before;
      }
      throw new Error(
        `"${name}" does not appear, but: ${await run(() => document.querySelector('#app')?.textContent)}`,
      );
    },
    async tap(name: string, at = 0) {
      const { x, y } = await this.find(name, at);
      await act('pointer', 'finger', [
        { type: 'pointerMove', x: Math.round(x), y: Math.round(y) },
        { type: 'pointerDown', button: 0 },
        { type: 'pointerUp', button: 0 },
      ]);
    },
    type: (text: string) =>
      act(
        'key',
        'keyboard',
        [...text].flatMap((value) => ['keyDown', 'keyUp'].map((type) => ({ type, value }))),
      ),
    picture: async () => Buffer.from(await order('GET', '/screenshot'), 'base64'),
    close: driver.end,
  };
}
