import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Fields } from '../../src/runtime/values/fields.ts';
import type { RecordType } from '../../src/runtime/values/record.ts';

const modules = Object.values(import.meta.glob<object>('./*Records.ts', { eager: true }));
const records = modules
  .flatMap((module): [string, object][] => Object.entries(module))
  .filter((entry): entry is [string, RecordType<object>] => 'recordName' in entry[1]);

// Some records begin with the time at which they are made.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each(records)('%s is read from the emptiest answer, and written back', (name, type) => {
  const fields = Object.entries(type.fields as Fields).filter(([, { required }]) => required);
  const emptiest = fields.map(([own, field]) => [field.json ?? own, field.toJson(field.initial())]);
  const read = type.parse(Object.fromEntries(emptiest)) as object;
  expect(read).toEqual(type());
  const written = type.toJson(read) as object;
  expect(Object.keys(written)).toHaveLength(Object.keys(type.fields).length);
  expect(type.parse(JSON.parse(JSON.stringify(written)))).toEqual(read);
  // A record that was copied from another must not keep its name.
  const [ownName = ''] = type.recordName.split('.').slice(-1);
  expect(name).toMatch(new RegExp(`${ownName}(Rec)?$`));
});

test('no two records go by one name', () => {
  const names = records.map(([, { recordName }]) => recordName);
  expect(names).toEqual([...new Set(names)]);
});
