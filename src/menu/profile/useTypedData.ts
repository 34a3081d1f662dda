import { batch, useSignal, useSignalEffect } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { boolean, list, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';

const TypedDataRec = record('TypedDataRec', { FirstName: text(), Email: text() });
export type TypedDataRec = RecordOf<typeof TypedDataRec>;

const { Unsaved, IsSent } = clientVariables('UserInfo', {
  /** What was typed and not saved yet, if anything. */
  Unsaved: ofCustomer(list(TypedDataRec)),
  /** The shopper has asked to save it: it waits until that has worked. */
  IsSent: ofCustomer(boolean()),
});

/** While it is on its way to the back end, what was typed stays as it is. */
export const saving = new OneAtATime();

export function forgetTypedData(): void {
  Unsaved.value = [];
  IsSent.value = false;
}

export const keepTypedData = () => {
  IsSent.value = true;
};

/** Whoever goes back without having tried to save it gives it up. */
export function leaveTypedData(): void {
  if (!IsSent.peek()) forgetTypedData();
}

/** What stands in the form's fields. Until it is saved or given up, it survives a look at the store map. */
export function useTypedData(held: TypedDataRec | undefined) {
  const FirstName = useSignal('');
  const Email = useSignal('');
  useEffect(() => {
    const [data = held] = Unsaved.peek();
    batch(() => {
      FirstName.value = data?.FirstName ?? '';
      Email.value = data?.Email ?? '';
    });
  }, [held]);
  useSignalEffect(() => {
    const typed = { FirstName: FirstName.value, Email: Email.value };
    if (!held) return;
    const isNew = typed.FirstName !== held.FirstName || typed.Email !== held.Email;
    if (isNew) Unsaved.value = [typed];
    else forgetTypedData();
  });
  return { FirstName, Email };
}
