import { useState } from 'preact/hooks';
import type { PhoneAnswer } from '../../phone/checkCode.ts';

// What somebody has answered on the way to an account outlives the page: a lost connection leads to another
// one. It is kept in memory only, since the code from the SMS is part of it.

interface Flow<Inputs> {
  inputs: Inputs;
  /** The shopper has been led away in the middle of it, and goes on here after that. */
  isInterrupted: boolean;
}

let found: PhoneAnswer | undefined;
let flow: Flow<unknown> | undefined;

/** The right code was typed. What was answered before with the same number still holds. */
export function beginAccount(answer: PhoneAnswer): void {
  if (found?.PhoneNumber !== answer.PhoneNumber) flow = undefined;
  found = answer;
}

/** Who was led away and comes back now. Only once: whoever cannot go on here gets to the number again. */
export function interruptedAccount(): PhoneAnswer | undefined {
  if (!flow?.isInterrupted) return undefined;
  flow.isInterrupted = false;
  return found;
}

export function forgetAccount(): void {
  found = undefined;
  flow = undefined;
}

/** Goes on with the answers that were given before, if there are any. */
export function useAccountFlow<Inputs, Kind extends Flow<Inputs>>(
  Model: new (inputs: Inputs) => Kind,
  inputs: Inputs,
): Kind {
  const [own] = useState(() => (flow instanceof Model ? flow : new Model(inputs)));
  flow = own;
  own.inputs = inputs;
  return own;
}
