import type { ServerCall, ServerResponse } from '../src/runtime/calls/serverCall.ts';
import { type Fields, readFields, type ValuesOf, writeFields } from '../src/runtime/values/fields.ts';
import { isObject } from '../src/runtime/values/isObject.ts';
import { NotSignedInException, UserException } from '../src/runtime/work/exceptions.ts';
import { enterInJournal } from './journal.ts';
import { save } from './remembered.ts';
import { openSession, type Session } from './sessions.ts';
import { switchedAnswer, switchOf } from './switches.ts';

type Outputs<O extends Fields> = Partial<ValuesOf<O>>;
type NameIn<R> = R extends unknown ? keyof R : never;
/** Makes the compiler refuse a handler that answers a field which the call does not have. */
type NoOtherThan<O, R> = NameIn<R> extends keyof O ? [] : [misspelt: Exclude<NameIn<R>, keyof O>];

interface Answer {
  call: ServerCall;
  handler: (inputs: object, session: Session) => object | Promise<object>;
}

const answers = new Map<string, Answer>();

/** Answers one of the app's calls by its own declaration. Outputs that are left out take their defaults. */
export function answer<I extends Fields, O extends Fields, R extends Outputs<O>>(
  call: ServerCall<I, O>,
  handler: (inputs: ValuesOf<I>, session: Session) => R | Promise<R>,
  ..._: NoOtherThan<O, R>
): void {
  answers.set(call.path, { call, handler } as unknown as Answer);
}

export interface PhoneRequest {
  path: string;
  body: unknown;
  /** The key to the phone's session, when it has one. */
  sessionKey?: string | undefined;
}

export async function handleRequest({ path, body, sessionKey }: PhoneRequest) {
  const { key, session } = openSession(sessionKey);
  const response = (await switchedAnswer(path)) ?? (await ownAnswer(path, body, session));
  enterInJournal({
    time: new Date().toISOString(),
    path,
    userId: session.userId,
    request: body,
    status: response.status,
    answer: response.body,
  });
  save();
  const heard = switchOf({ path })?.isLost ? { status: 504, body: '' } : response;
  return { ...heard, sessionKey: key };
}

async function ownAnswer(path: string, body: unknown, session: Session): Promise<ServerResponse> {
  const known = answers.get(path);
  if (!known) {
    const body = `nobody answers ${path} yet`;
    console.warn(body);
    return { status: 501, body };
  }
  const { call, handler } = known;
  if (!isObject(body) || body.version !== call.version) return { status: 409, body: 'another version' };
  try {
    // The phone still holds the data of another customer: nothing is done with them in this one's name.
    if (body.user && session.userId && body.user !== session.userId)
      throw new UserException('Zivrana.CustomerError', 'Somebody else is signed in');
    const given = { ...(body.inputs as object), ...(body.variables as object) };
    const outputs = await handler(readFields(call.inputs, given, 'inputs'), session);
    const whole = Object.entries(call.outputs).map(([name, field]) => [
      name,
      outputs[name as keyof typeof outputs] ?? field.initial(),
    ]);
    return {
      status: 200,
      body: { user: session.userId, outputs: writeFields(call.outputs, Object.fromEntries(whole)) },
    };
  } catch (failure) {
    return refusal(failure, session);
  }
}

function refusal(failure: unknown, session: Session): ServerResponse {
  if (failure instanceof NotSignedInException) return { status: 401, body: failure.message };
  if (failure instanceof UserException)
    return {
      status: 200,
      body: { user: session.userId, error: { name: failure.name, message: failure.message } },
    };
  console.error(failure);
  return { status: 500, body: String(failure) };
}
