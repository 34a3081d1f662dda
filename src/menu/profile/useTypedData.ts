import { batch, useSignal, useSignalEffect } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { list, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';

const TypedDataRec = record('TypedDataRec', { FirstName: text(), Email: text() });
export type TypedDataRec = RecordOf<typeof TypedDataRec>;

const { Unsaved } = clientVariables('UserInfo', {
  /** What was typed and not saved yet, if anything. */
  Unsaved: ofCustomer(list(TypedDataRec)),
});

/** While it is on its way to the back end, what was typed stays as it is. */
export const saving = new OneAtATime();

export function forgetTypedData(): void {
  Unsaved.value = [];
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
    Unsaved.value = isNew ? [typed] : [];
  });
  return { FirstName, Email };
}
