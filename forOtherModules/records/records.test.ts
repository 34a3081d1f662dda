import { expect, test } from 'vitest';
import type { RecordType } from '../../src/runtime/values/record.ts';

const modules = Object.values(import.meta.glob<object>('./*Records.ts', { eager: true }));
const records = modules
  .flatMap((module): [string, object][] => Object.entries(module))
  .filter((entry): entry is [string, RecordType<object>] => 'recordName' in entry[1]);

test('every record has a name of its own, and is read as it was written', () => {
  for (const [name, type] of records) {
    const made = type();
    const written = type.toJson(made) as object;
    // Two fields under one name in JSON would be one.
    expect(Object.keys(written), name).toHaveLength(Object.keys(type.fields).length);
    expect(type.parse(JSON.parse(JSON.stringify(written))), name).toEqual(made);
    // A record that was copied from another must not keep its name.
    const [ownName = ''] = type.recordName.split('.').slice(-1);
    expect(name).toMatch(new RegExp(`${ownName}(Rec)?$`));
  }
  const names = records.map(([, { recordName }]) => recordName);
  expect(names).toEqual([...new Set(names)]);
});
