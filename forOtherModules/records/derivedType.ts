import { wrapper } from '../../src/model/wrapper.ts';
import { type Field, list } from '../../src/runtime/values/fields.ts';
import { plainName, wrappedRecords } from './wrappedRecords.ts';

/**
 * What the main module makes of a record, by name: `StoreRecord` holds a `StoreRec`, `StoreRecordList` is a list
 * of these, and `StoreList` a list of `StoreRec` itself.
 */
export function derivedType(name: string): Field<unknown> | undefined {
  const [, baseName = '', form] = /^(.+?)(RecordList|Record|List)$/.exec(name) ?? [];
  const type = wrappedRecords.get(baseName);
  if (!type || form === 'List') return type && list(type);
  const whole = wrapper(plainName(type), type, baseName);
  return form === 'Record' ? whole : list(whole);
}
