import type { IncomingMessage, ServerResponse } from 'node:http';
import { json } from 'node:stream/consumers';
import { throughShell } from '../src/platform/throughShell.ts';
import { handleRequest } from './answer.ts';
import { journal } from './journal.ts';
import { listenToPhoneLine, type PhoneMessage, sentMessages } from './phoneLine.ts';
import { picturesPath } from './pictures/pictureOf.ts';
import { sendPicture } from './pictures/pictures.ts';
import { openSession } from './sessions.ts';
import { acceptCode } from './signIn/logIn.ts';
import { switchCall } from './switches.ts';

const calls = '/screenservices/';

type Next = () => void;

/** Answers the app under `/screenservices/`, and the simulated phone under `/back-end/`. */
export async function backEnd(request: IncomingMessage, response: ServerResponse, next: Next): Promise<void> {
  const { pathname } = new URL(request.url ?? '/', 'http://app');
  if (isFromAnotherSite(request)) return sendJson(response, 403, 'another site asks');
  if (request.method === 'POST' && pathname.startsWith(calls))
    return answerApp(pathname.slice(calls.length), request, response);
  if (pathname.startsWith(picturesPath)) return sendPicture(pathname.slice(picturesPath.length), response);
  if (pathname === '/back-end/messages') return streamMessages(response);
  if (pathname === '/back-end/journal') return sendJson(response, 200, journal());
  if (pathname === '/back-end/sign-in' && request.method === 'POST') return acceptNumber(request, response);
  if (pathname === '/back-end/switches' && request.method === 'POST') {
    const { path, ...setting } = (await json(request)) as { path: string };
    switchCall(path === 'every call' ? path : { path }, Object.keys(setting).length ? setting : undefined);
    return sendJson(response, 200, {});
  }
  next();
}

/**
 * Another site must neither act for the customer nor replace the session, not even one on another port, to which the
 * browser gives the cookie. Browsers name the page that sends something; a packaged app's shell names none.
 */
const isFromAnotherSite = ({ method, headers: { origin, host } }: IncomingMessage) =>
  method === 'POST' && origin !== undefined && URL.parse(origin)?.host !== host;

const sessionKeyOf = ({ headers }: IncomingMessage) =>
  /(?:^|; )session=([\w-]+)/.exec(headers.cookie ?? '')?.[1];

/** Nothing on the page can read the key, and no other site can use it. */
const giveSessionKey = (response: ServerResponse, key: string) =>
  response.setHeader('Set-Cookie', `session=${key}; HttpOnly; SameSite=Strict; Path=/; Max-Age=31536000`);

async function answerApp(path: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const body = await json(request).catch(() => undefined);
  const answered = await handleRequest({ path, body, sessionKey: sessionKeyOf(request) });
  if (answered.sessionKey) giveSessionKey(response, answered.sessionKey);
  sendJson(response, answered.status, answered.body, picturesFor(request));
}

/** Browsers name the page that asks. A packaged app's shell does not, and its page does not come from here. */
const picturesFor = ({ headers }: IncomingMessage) =>
  headers.origin ? picturesPath : throughShell(`http://${headers.host}${picturesPath}`);

/** Signs in from the page of the simulated phone, as if the code from an SMS had been typed. */
async function acceptNumber(request: IncomingMessage, response: ServerResponse): Promise<void> {
  const { phoneNumber } = (await json(request)) as { phoneNumber: string };
  const { key, session } = openSession(sessionKeyOf(request));
  acceptCode(session, String(phoneNumber));
  giveSessionKey(response, key);
  sendJson(response, 200, {});
}

function sendJson(response: ServerResponse, status: number, body: unknown, pictures = picturesPath): void {
  response.writeHead(status, { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' });
  response.end(JSON.stringify(body).replaceAll(picturesPath, pictures));
}

function streamMessages(response: ServerResponse): void {
  response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
  const send = (message: PhoneMessage) => response.write(`data: ${JSON.stringify(message)}\n\n`);
  sentMessages().forEach(send);
  response.on('close', listenToPhoneLine(send));
}
