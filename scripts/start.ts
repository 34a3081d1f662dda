import { parseArgs } from 'node:util';
import basicSsl from '@vitejs/plugin-basic-ssl';
import { createServer } from 'vite';
import { forgetEverything, rememberIn } from '../backend/remembered.ts';
import { backEndBesideTheApp } from './backEndBesideTheApp.ts';

const { values: options } = parseArgs({
  options: { host: { type: 'boolean' }, port: { type: 'string' }, fresh: { type: 'boolean' } },
});

rememberIn('.data/back-end.json');
if (options.fresh) forgetEverything();

const wantedPort = Number(options.port ?? 5173);
const server = await createServer({
  // Node reads the configuration itself. Vite would write a copy of it and delete it again, and each time this script
  // would restart.
  configLoader: 'native',
  // A browser gives a page from another machine its database and its cipher only over HTTPS.
  plugins: options.host ? [backEndBesideTheApp, basicSsl()] : [backEndBesideTheApp],
  // An Android emulator reaches this machine only there. On a Mac, "localhost" would be another address.
  server: { port: wantedPort, host: options.host ?? '127.0.0.1' },
  clearScreen: false,
});
await server.listen();

const { local = [], network = [] } = server.resolvedUrls ?? {};
const [app = ''] = local;
if (new URL(app).port !== String(wantedPort))
  console.log(`\n  Port ${wantedPort} is taken, so this is another one.`);
console.log(`
  The app              ${app}
  On a simulated phone ${app}device/
  All blocks           ${app}device/gallery.html
${network.map((address) => `  On a phone nearby    ${address} (accept its certificate once)\n`).join('')}
  Sign in with a number that the simulated phone lists, such as 500 000 001 for Anna. The code arrives there
  as an SMS, also for an app that is opened on its own.
`);
