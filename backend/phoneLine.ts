/*
 * Keeps the messages to phones in memory: both senders end in send(), which adds the message to a
 * shared list and then hands it to the listeners.
 */
import { EventEmitter } from 'node:events';

/** The messages that the back end sends to phones by itself. */
export type PhoneMessage =
  | { kind: 'sms'; number: string; text: string; time: string }
  | { kind: 'push'; token: string; message: PushContent; time: string };

export interface PushContent {
  title: string;
  body: string;
  image?: string;
  deepLink?: string;
  extraDataList?: { key: string; value: string }[];
}

/**
 * At most this many stay; the 51st message pushes out the oldest.
 */
const messagesKept = 50;
const sent: PhoneMessage[] = [];
const line = new EventEmitter<{ message: [PhoneMessage] }>();

function send(message: PhoneMessage): void {
  sent.push(message);
  if (sent.length > messagesKept) sent.shift();
  // Listeners run before the sender returns, and find the message already in the list.
  line.emit('message', message);
}

export const sendSms = (number: string, text: string) =>
  send({ kind: 'sms', number, text, time: new Date().toISOString() });

export const sendPush = (token: string, message: PushContent) =>
  send({ kind: 'push', token, message, time: new Date().toISOString() });

/**
 * The live list, not a copy: it changes with later messages.
 */
export const sentMessages = (): readonly PhoneMessage[] => sent;

/** Hears every message from now on. Returns a function that ends it. */
export function listenToPhoneLine(listener: (message: PhoneMessage) => void): () => void {
  line.on('message', listener);
  return () => line.off('message', listener);
}
