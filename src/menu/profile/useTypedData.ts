import { batch, useSignal, useSignalEffect } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { list, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';

const TypedDataRec = record('TypedDataRec', { FirstName: text(), Email: text() });
type TypedDataRec = RecordOf<typeof TypedDataRec>;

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
export function useTypedData(fetched: TypedDataRec | undefined) {
  const FirstName = useSignal('');
  const Email = useSignal('');
  useEffect(() => {
    const [data = fetched] = Unsaved.peek();
    batch(() => {
      FirstName.value = data?.FirstName ?? '';
      Email.value = data?.Email ?? '';
    });
  }, [fetched]);
  useSignalEffect(() => {
    const typed = { FirstName: FirstName.value, Email: Email.value };
    if (!fetched) return;
    const isNew = typed.FirstName !== fetched.FirstName || typed.Email !== fetched.Email;
    Unsaved.value = isNew ? [typed] : [];
  });
  return { FirstName, Email };
}
