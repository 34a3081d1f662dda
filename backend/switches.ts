import { setTimeout as sleep } from 'node:timers/promises';
import type { ServerResponse } from '../src/runtime/calls/serverCall.ts';

/** How a call misbehaves, for trying the app out with a slow or failing back end. */
export interface Switch {
  /** Milliseconds before the answer. */
  delay?: number;
  /** The answer waits for this. */
  until?: Promise<unknown>;
  /** Another status than 200. */
  status?: number;
  /** A refusal with this text. */
  refusal?: string;
  /** The whole answer, in place of the own one. */
  answer?: unknown;
  /** The call does its work, and the phone never hears of it. */
  isLost?: boolean;
}

const switches = new Map<string, Switch>();

/** Sets the switch of a call, or of every call that has none of its own. */
export function switchCall(call: { path: string } | 'every call', setting?: Switch): void {
  const name = call === 'every call' ? call : call.path;
  if (setting) switches.set(name, setting);
  else switches.delete(name);
}

/** Holds the answers of a call back until the answer of this is called: a busy machine may be slower than any delay. */
export function holdCall(call: { path: string }, setting: Switch = {}): () => void {
  const { promise, resolve } = Promise.withResolvers<void>();
  switchCall(call, { ...setting, until: promise });
  return resolve;
}

export const resetSwitches = () => switches.clear();

/** How a call's own switch is set. */
export const switchOf = ({ path }: { path: string }) => switches.get(path);

/** What the switch answers; undefined when the call answers as usual. */
export async function switchedAnswer(path: string): Promise<ServerResponse | undefined> {
  const { delay, until, status, refusal, answer } = switches.get(path) ?? switches.get('every call') ?? {};
  if (delay) await sleep(delay);
  await until;
  if (refusal !== undefined)
    return { status: 200, body: { error: { name: 'Zivrana.CustomerError', message: refusal } } };
  if (status !== undefined || answer !== undefined) return { status: status ?? 200, body: answer ?? '' };
  return undefined;
}
