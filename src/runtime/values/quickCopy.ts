import { trace } from '../work/trace.ts';
import { type Field, readField } from './fields.ts';

/** The phone's key-value store. It answers at once, but may lose what was written in the last minute. */
const store: Storage | undefined = globalThis.localStorage;

/**
 * The key tells whose the value is. So what was the customer's is also found when the module that keeps it has
 * not been loaded yet.
 */
export const customersKeys = 'customer/';

/** What the first screen needs before the database is open. */
export const quickCopy = {
  keys: () => Object.keys(store ?? {}),
  text: (key: string) => store?.getItem(key) ?? undefined,

  read<T>(key: string, field: Field<T>): T {
    try {
      return readField(field, JSON.parse(store?.getItem(key) ?? 'null'));
    } catch (failure) {
      // One bad entry must not keep the app from opening.
      trace('quickCopy', `${key} is unreadable`, failure);
      return field.initial();
    }
  },

  write(key: string, value: string | undefined): void {
    // On a full phone nothing can be written: then no copy is better than an old one.
    store?.removeItem(key);
    try {
      if (value !== undefined) store?.setItem(key, value);
    } catch (failure) {
      trace('quickCopy', `${key} has no copy`, failure);
    }
  },
};
