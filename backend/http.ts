import type { IncomingMessage, ServerResponse } from 'node:http';
import { json } from 'node:stream/consumers';
import { handleRequest } from './answer.ts';
import { journal } from './journal.ts';
import { listenToPhoneLine, type PhoneMessage, sentMessages } from './phoneLine.ts';
import { picturesPath } from './pictures/pictureOf.ts';
import { sendPicture } from './pictures/pictures.ts';
import { switchCall } from './switches.ts';

const calls = '/screenservices/';

type Next = () => void;

/** Answers the app under `/screenservices/`, and the simulated phone under `/back-end/`. */
export async function backEnd(request: IncomingMessage, response: ServerResponse, next: Next): Promise<void> {
  const { pathname } = new URL(request.url ?? '/', 'http://app');
  if (request.method === 'POST' && pathname.startsWith(calls))
    return answerApp(pathname.slice(calls.length), request, response);
  if (pathname.startsWith(picturesPath)) return sendPicture(pathname.slice(picturesPath.length), response);
  if (pathname === '/back-end/messages') return streamMessages(response);
  if (pathname === '/back-end/journal') return sendJson(response, 200, journal());
  if (pathname === '/back-end/switches' && request.method === 'POST') {
    const { path, ...setting } = (await json(request)) as { path: string };
    switchCall(path === 'every call' ? path : { path }, Object.keys(setting).length ? setting : undefined);
    return sendJson(response, 200, {});
  }
  next();
}

async function answerApp(path: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const sessionKey = /(?:^|; )session=([\w-]+)/.exec(request.headers.cookie ?? '')?.[1];
  const body = await json(request).catch(() => undefined);
  const answered = await handleRequest({ path, body, sessionKey });
  // Nothing on the page can read the key, and no other site can use it.
  response.setHeader(
    'Set-Cookie',
    `session=${answered.sessionKey}; HttpOnly; SameSite=Strict; Path=/; Max-Age=31536000`,
  );
  sendJson(response, answered.status, answered.body);
}

function sendJson(response: ServerResponse, status: number, body: unknown): void {
  response.writeHead(status, { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' });
  response.end(JSON.stringify(body));
}

function streamMessages(response: ServerResponse): void {
  response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
  const send = (message: PhoneMessage) => response.write(`data: ${JSON.stringify(message)}\n\n`);
  sentMessages().forEach(send);
  response.on('close', listenToPhoneLine(send));
}
