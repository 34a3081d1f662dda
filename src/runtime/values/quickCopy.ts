import { trace } from '../work/trace.ts';
import { type Field, readField } from './fields.ts';

/** The phone's key-value store. It answers at once, but may lose what was written in the last minute. */
const store: Storage | undefined = globalThis.localStorage;

/** The beginning of the keys that belong to the customer: so they are found although their module is not loaded. */
export const customersKeys = 'customer/';

/** The key of the number of changes that the copy has. It is missing when there was no room for one of them. */
export const changesKey = 'Changes';
let isIncomplete = false;

const textOf = (key: string) => store?.getItem(key) ?? undefined;

/** What the first screen needs before the database is open. */
export const quickCopy = {
  keys: () => Object.keys(store ?? {}),
  text: textOf,

  read<T>(key: string, field: Field<T>, text = textOf(key)): T {
    try {
      return readField(field, JSON.parse(text ?? 'null'));
    } catch (failure) {
      // One bad entry must not keep the app from opening.
      trace('quickCopy', `${key} is unreadable`, failure);
      return field.initial();
    }
  },

  write(key: string, value: string | undefined): void {
    // On a full phone nothing can be written: then no copy is better than an old one.
    store?.removeItem(key);
    if (value === undefined || (isIncomplete && key === changesKey)) return;
    try {
      store?.setItem(key, value);
    } catch (failure) {
      trace('quickCopy', `${key} has no copy`, failure);
      isIncomplete = true;
      store?.removeItem(changesKey);
    }
  },
};
