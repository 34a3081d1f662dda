import type { Field, Fields } from '../../src/runtime/values/fields.ts';
import type { RecordType } from '../../src/runtime/values/record.ts';

const shapeOf = ([name, field]: [string, Field<unknown>]) => {
  const { recordName, fields = {} } = field as Partial<RecordType<object>>;
  return `${name}:${recordName ? [recordName, ...Object.keys(fields)] : field.type}`;
};

/**
 * Tells records without a name of their own apart, such as wrappers and the rows of queries: the same text, in
 * the form of a GUID, for the same fields, whatever a module calls the record or its fields in JSON.
 */
export function UniqueId({ fields }: { readonly fields: object }): string {
  const shape = Object.entries<Field<unknown>>(fields as Fields)
    .map(shapeOf)
    .join();
  const rounds = [1, 2, 3, 4].map((seed) => hash(shape, seed).toString(16).padStart(8, '0'));
  return rounds.join('').replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}

/** FNV-1a. */
function hash(text: string, seed: number): number {
  let value = 0x811c9dc5 ^ seed;
  for (const character of text) value = Math.imul(value ^ character.charCodeAt(0), 0x01000193);
  return value >>> 0;
}
