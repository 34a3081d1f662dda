import { signal } from '@preact/signals';
import { useState } from 'preact/hooks';
import { texts } from '../../../runtime/values/texts.ts';
import { UserException } from '../../../runtime/work/exceptions.ts';
import { MainFlow } from '../../MainFlow.ts';
import type { PhoneAnswer } from '../../phone/checkCode.ts';
import { hasCode } from '../../phone/signInAttempt.ts';
import { forgetPersonalDataOfOthers } from '../typedPersonalData.ts';
import { forgetOpenAnswer } from './invitationOnTheWayIn.ts';

// After the right code, the state of the sign-in outlives the page: a shopper who is led away, by a lost connection or
// to the card, goes on at the same step. It is kept in memory only, since the code is part of it.

const t = texts({
  'pl-PL': { expired: 'Kod z SMS-a wygasł. Wyślij nowy, a Twoje odpowiedzi zostaną.' },
  'en-001': { expired: 'The code from the SMS has expired. Send a new one, and your answers will stay.' },
});

export const signInStep = signal<MainFlow>(MainFlow.VerifyPhoneNumber);
/** What the back end has told about the customer after the right code. */
export const found = signal<PhoneAnswer>();

/** The inputs of the component that runs a flow, as they are now. */
export interface Host<Inputs> {
  current: Inputs;
}

interface Flow {
  Model: unknown;
  model: unknown;
  host: Host<unknown>;
}

let flow: Flow | undefined;

/** Begins after the right code. Answers that were given before with the same number are kept. */
export function beginAccount(answer: PhoneAnswer): void {
  if (found.peek()?.PhoneNumber !== answer.PhoneNumber) flow = undefined;
  forgetPersonalDataOfOthers(answer.PhoneNumber);
  forgetOpenAnswer();
  found.value = answer;
  signInStep.value = answer.NextStep;
}

/** When the code has expired, the shopper begins with the number again. */
export function leaveWhenRunOut(): void {
  if (!hasCode(found.peek()?.PhoneNumber ?? '')) signInStep.value = MainFlow.VerifyPhoneNumber;
}

/** Called before the back end is: it would refuse a code that has expired while the shopper was reading or choosing. */
export function needCode(): void {
  const { PhoneNumber } = found.peek() ?? {};
  if (!PhoneNumber || hasCode(PhoneNumber)) return;
  signInStep.value = MainFlow.VerifyPhoneNumber;
  throw new UserException('Zivrana.CodeHasExpired', t.expired);
}

export function forgetAccount(): void {
  flow = undefined;
  found.value = undefined;
  signInStep.value = MainFlow.VerifyPhoneNumber;
}

/** Goes on with the answers that were given before, if there are any. */
export function useAccountFlow<Inputs, Model>(
  Model: new (host: Host<Inputs>) => Model,
  inputs: Inputs,
): Model {
  const [own] = useState((): Flow => {
    if (flow?.Model === Model) return flow;
    const host = { current: inputs };
    return { Model, model: new Model(host), host };
  });
  flow = own;
  own.host.current = inputs;
  return own.model as Model;
}
