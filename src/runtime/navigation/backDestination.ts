import { type Field, text } from '../values/fields.ts';

/** Where a screen leads back that opens from several places; to the first of them when its address names none. */
export const backDestination = <T extends string>(first: T, ...others: T[]): Field<T> => ({
  ...text<T>(first),
  parse: (value) => others.find((destination) => destination === value) ?? first,
});
