import { batch, useSignal } from '@preact/signals';
import { useEffect, useLayoutEffect } from 'preact/hooks';
import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { boolean, list, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';

const TypedDataRec = record('TypedDataRec', { FirstName: text(), Email: text() });
export type TypedDataRec = RecordOf<typeof TypedDataRec>;

const { Unsaved, IsWaiting } = clientVariables('UserInfo', {
  /** What was typed and not saved yet, if anything. */
  Unsaved: ofCustomer(list(TypedDataRec)),
  /** The shopper has tried to save it in vain: it waits for another try. */
  IsWaiting: ofCustomer(boolean()),
});

/** While it is on its way to the back end, what was typed stays as it is. */
export const saving = new OneAtATime();

export function forgetTypedData(): void {
  Unsaved.value = [];
  IsWaiting.value = false;
}

/** Whoever goes back without having tried to save it gives it up. */
export function leaveTypedData(): void {
  if (!IsWaiting.peek() && !saving.isRunning.peek()) forgetTypedData();
}

/** What stands in the form's fields. Until it is saved or given up, it survives a look at the store map. */
export function useTypedData(held: TypedDataRec | undefined) {
  const FirstName = useSignal('');
  const Email = useSignal('');
  // Before anybody can type: the fields open in this moment.
  useLayoutEffect(() => {
    const [data = held] = Unsaved.peek();
    batch(() => {
      FirstName.value = data?.FirstName ?? '';
      Email.value = data?.Email ?? '';
    });
  }, [held]);
  // Also when only `held` has changed: what was typed may have been saved by a call whose answer was lost.
  useEffect(() => {
    const typed = { FirstName: FirstName.peek(), Email: Email.peek() };
    if (!held) return;
    const isNew = typed.FirstName !== held.FirstName || typed.Email !== held.Email;
    if (isNew) Unsaved.value = [typed];
    else forgetTypedData();
  }, [held, FirstName.value, Email.value]);
  return { FirstName, Email, IsWaiting };
}
