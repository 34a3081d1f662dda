/*
 * Checks the types that derivedType makes from a name, and the identifiers that UniqueId gives
 * them. The main point is that a wrapper may have two names: the field through which code reaches
 * the record, and the key under which it is written to JSON. The other tests cover lists, names
 * that lead nowhere, and which wrappers share an identifier.
 */
import { expect, test } from 'vitest';
import { wrapper } from '../../src/model/wrapper.ts';
import { LocalCustomerRec } from '../../src/phoneData/customer/LocalCustomer.ts';
import type { Field } from '../../src/runtime/values/fields.ts';
import type { RecordType } from '../../src/runtime/values/record.ts';
import { derivedType } from './derivedType.ts';
import { UniqueId } from './UniqueId.ts';

type Wrapper = RecordType<Record<string, object>>;
/**
 * The cast hides that derivedType can return undefined. In the first test a misspelt name
 * therefore shows up as a TypeError when type() is called.
 */
const wrapperCalled = (name: string) => derivedType(name) as Wrapper;

// For PageStr2Record the pattern cuts off Record and leaves PageStr2, which becomes the JSON key,
// while plainName supplies the field PageStr. The holds column names one key expected inside the
// written record.
test.each([
  { name: 'HomeSectionRecord', field: 'HomeSection', key: 'HomeSection', holds: 'Id' },
  { name: 'LocalMapsStoreRecord', field: 'LocalMapsStore2', key: 'LocalMapsStore', holds: 'StreetUpper' },
  { name: 'PageStr2Record', field: 'PageStr', key: 'PageStr2', holds: 'Page_Title' },
  { name: 'PopupStrRecord', field: 'PopupStr', key: 'PopupStr', holds: 'Popup_EnableSticker' },
  { name: 'WidgetStrRecord', field: 'WidgetStr', key: 'WidgetStr', holds: 'Wifget_SecondaryText' },
  { name: 'NewCustomerRecord', field: 'NewCustomer', key: 'NewCustomer', holds: 'VuzireGuid' },
  { name: 'Error2Record', field: 'Error', key: 'Error2', holds: 'ErrorCode' },
  { name: 'ReceiptItemDTO2Record', field: 'ReceiptItemDTO', key: 'ReceiptItemDTO2', holds: 'FiscalDate' },
  { name: 'ExtraDataElementRecord', field: 'ExtraDataElement', key: 'ExtraDataElement', holds: 'key' },
])('$name holds a $field under "$key"', ({ name, field, key, holds }) => {
  const type = wrapperCalled(name);
  expect(Object.keys(type())).toEqual([field]);
  // Even a record made without values must write the key in holds, because expect.anything()
  // rejects null and undefined.
  expect(type.toJson(type())).toEqual({ [key]: expect.objectContaining({ [holds]: expect.anything() }) });
});

test('a wrapper is made from the bare record; lists hold either', () => {
  const row = { Firstname: 'Anna' };
  const customer = LocalCustomerRec(row);
  expect(wrapper('LocalCustomer', LocalCustomerRec).fromStructure(customer)).toEqual({
    LocalCustomer: customer,
  });
  const read = (name: string, json: unknown) => (derivedType(name) as Field<unknown>).parse(json);
  expect(read('LocalCustomerList', [row])).toEqual([customer]);
  // The shortest base name wins in the pattern, so this splits into LocalCustomer and RecordList,
  // not LocalCustomerRecord and List. The items are therefore wrapped.
  expect(read('LocalCustomerRecordList', [{ LocalCustomer: row }])).toEqual([{ LocalCustomer: customer }]);
  // This item has no wrapper: derivedType falls back to the record registered as
  // CountriesTextRecord. toMatchObject lets it have further fields.
  expect(read('CountriesTextRecordList', [{ CountryCode: '+48' }])).toMatchObject([{ CountryCode: '+48' }]);
  expect(derivedType('NobodysRecord')).toBeUndefined();
});

test('records of one name have identifiers of their own', () => {
  const names = [
    'PageStr',
    'PageStr2',
    'VoucherSize',
    'VoucherSize2',
    'Error',
    'Error2',
    'PopupStr',
    'PopupStr2',
  ];
  const identifiers = names.map((name) => UniqueId(wrapperCalled(`${name}Record`)));
  // A set drops duplicates, so two equal identifiers among the eight would make its size 7.
  expect(new Set(identifiers).size).toBe(names.length);
  for (const identifier of identifiers)
    expect(identifier).toMatch(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/);
});

test('every module has the same identifier for the wrapper of one record', () => {
  // The two names differ but the identifier must not, so it cannot be derived from the requested
  // name alone.
  expect(UniqueId(wrapperCalled('LocalMapsStoreRecord'))).toBe(
    UniqueId(wrapperCalled('LocalMapsStore2Record')),
  );
});
