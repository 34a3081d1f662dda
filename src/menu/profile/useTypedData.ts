import { batch, useSignal } from '@preact/signals';
import { useEffect, useLayoutEffect } from 'preact/hooks';
import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { boolean, list, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';

const TypedDataRec = record('TypedDataRec', { FirstName: text(), Email: text() });
export type TypedDataRec = RecordOf<typeof TypedDataRec>;

const { Unsaved, IsWaiting } = clientVariables('UserInfo', {
  /** What was typed and not saved yet, if anything, followed by what the back end held then. */
  Unsaved: ofCustomer(list(TypedDataRec)),
  /** Saving has failed, and what was typed waits for another try. */
  IsWaiting: ofCustomer(boolean()),
});

/** Saves what was typed. Meanwhile the fields cannot be changed. */
export const saving = new OneAtATime();

export function forgetTypedData(): void {
  Unsaved.value = [];
  IsWaiting.value = false;
}

/** Whether something is typed and not saved yet. */
export const hasTypedData = () => Unsaved.value.length > 0;

/** Whether it neither waits for another try nor is being saved: then it is given up by going back. */
export const isGivenUpByLeaving = () => hasTypedData() && !IsWaiting.peek() && !saving.isRunning.peek();

/**
 * What the shopper has typed, on top of what the back end holds by now: what they have left as it was may have been
 * changed on another phone.
 */
export function typedOnTop(typed: TypedDataRec, former: TypedDataRec, latest: TypedDataRec): TypedDataRec {
  const pick = (name: keyof TypedDataRec) => (typed[name] === former[name] ? latest : typed)[name];
  return { FirstName: pick('FirstName'), Email: pick('Email') };
}

/** What stands in the form's fields. Until it is saved or given up, it survives a look at the store map. */
export function useTypedData(held: TypedDataRec | undefined) {
  const FirstName = useSignal('');
  const Email = useSignal('');
  // A layout effect, because the shopper can type as soon as this is drawn.
  useLayoutEffect(() => {
    const [typed, former] = Unsaved.peek();
    const data = typed && former && held ? typedOnTop(typed, former, held) : (typed ?? held);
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
    if (isNew) Unsaved.value = [typed, TypedDataRec(held)];
    else forgetTypedData();
  }, [held, FirstName.value, Email.value]);
  return { FirstName, Email, IsWaiting };
}
