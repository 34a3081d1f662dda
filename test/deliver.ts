import { switchCall } from '../backend/switches.ts';
import { signedInUser } from '../src/runtime/calls/session.ts';
import type { Fields, ValuesOf } from '../src/runtime/values/fields.ts';

/** From now on the back end answers a call with these outputs, and leaves out all others. */
export function deliver<O extends Fields>(
  call: { path: string; outputs: O },
  outputs: Partial<ValuesOf<O>>,
): void {
  switchCall(call, { answer: { user: signedInUser.peek(), outputs } });
}
