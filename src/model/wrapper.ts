import { type Field, type Fields, named } from '../runtime/values/fields.ts';
import { type RecordType, record } from '../runtime/values/record.ts';

type Holding<Name extends string, T> = { [K in Name]: T };

interface Single<Name extends string, T> extends RecordType<Holding<Name, T>> {
  fromStructure(value: T): Holding<Name, T>;
}

/** A record with one field, which is also made from the field's bare value. */
export function single<Name extends string, T>(
  recordName: string,
  fields: Holding<Name, Field<T>>,
): Single<Name, T> {
  const type = record(recordName, fields) as unknown as RecordType<Holding<Name, T>>;
  const [name] = Object.keys(fields);
  const fromStructure = (value: T) => type({ [name as Name]: value } as Partial<Holding<Name, T>>);
  return Object.assign(type, { fromStructure });
}

/**
 * The record that holds one record, as the rows of a join and the rows of the back end's lists do:
 * `wrapper('LocalCustomer', LocalCustomerRec)` makes and reads `{ LocalCustomer: { … } }`. Where two records
 * have one name, the wrapper of one of them goes by another: `PageStr2` holds a `PageStr`.
 */
export const wrapper = <Name extends string, T>(
  name: Name,
  wrapped: RecordType<T>,
  baseName: string = name,
) => single(`${baseName}Record`, { [name]: named(baseName, wrapped) } as Holding<Name, Field<T>>);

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
