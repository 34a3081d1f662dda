import { wrapper } from '../../src/model/wrapper.ts';
import { type Field, list } from '../../src/runtime/values/fields.ts';
import { plainName, wrappedRecords } from './wrappedRecords.ts';

/**
 * What modules make of a record, by name: `StoreRecord` holds a `StoreRec`, `StoreRecordList` is a list of these,
 * and `StoreList` a list of `StoreRec` itself.
 */
export function derivedType(name: string): Field<unknown> | undefined {
  const [, baseName = '', form] = /^(.+?)(RecordList|Record|List)$/.exec(name) ?? [];
  const type = wrappedRecords.get(baseName);
  if (form === 'List') return type && list(type);
  const whole = type ? wrapper(plainName(type), type, baseName) : wrappedRecords.get(`${baseName}Record`);
  return whole && form === 'RecordList' ? list(whole) : whole;
}
