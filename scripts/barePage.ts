import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

const worker = `
addEventListener('install', (event) => event.waitUntil(caches.open('page').then((cache) => cache.add('/'))));
addEventListener('fetch', (event) => event.respondWith(caches.match('/')));`;

/**
 * The app's start is compared with this page: it has a card's code and nothing else, and opens without a connection.
 */
export async function serveBarePage(picture: string) {
  const page = `<!doctype html>
<meta name="viewport" content="width=device-width" />
<title>Card</title>
<main class="card-code"><img src="${picture}" alt="" /><p>2990 0000 1001 8</p></main>
<script>navigator.serviceWorker.register('/worker.js')</script>`;
  const server = createServer(({ url }, response) => {
    const isWorker = url === '/worker.js';
    response.setHeader('Content-Type', isWorker ? 'text/javascript' : 'text/html');
    response.end(isWorker ? worker : page);
  });
  await new Promise<void>((resolve) => server.listen(0, 'localhost', resolve));
  const { port } = server.address() as AddressInfo;
  return { address: `http://localhost:${port}/`, close: () => server.close() };
}
