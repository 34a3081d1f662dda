/*
 * Declares the records for choosing, locating and ranking stores. Two search results share the
 * fields in found, one of them with a distance in front, and other records hold coordinates or
 * pair a store with a customer.
 */
import { single } from '../../src/model/wrapper.ts';
import { LocalMapsStore2Rec } from '../../src/phoneData/content/LocalMapsStore2.ts';
import { LocalCustomerRec } from '../../src/phoneData/customer/LocalCustomer.ts';
import { decimal, integer, named, required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

/** Which stores a list starts with. */
export const CustomerStoreType = { Nearest: 'Nearest' } as const;
export const CustomerStoreTypeRec = single('CustomerStoreTypeRec', { Id: required(text()) });
export const FirstPageStoreWidgetRec = single('FirstPageStoreWidgetRec', { Id: required(text()) });

/**
 * Written to JSON as lat and lng, while PositionLRec below keeps the full words, so the two are
 * not interchangeable in JSON.
 */
export const LatLngRec = record('LatLngRec', { Lat: named('lat', decimal()), Lng: named('lng', decimal()) });

export const PositionLRec = record('PositionLRec', { Latitude: decimal(), Longitude: decimal() });

export const LocalMapsStore2LocalCustomerRecord = record('LocalMapsStore2LocalCustomerRecord', {
  LocalMapsStore2: LocalMapsStore2Rec,
  LocalCustomer: LocalCustomerRec,
});

/** A store that a search has found. The two numbers rank it. */
const found = { c1: integer(), s1: integer(), LocalMapsStore2: LocalMapsStore2Rec };
export const IntegerIntegerLocalMapsStore2Record = record('IntegerIntegerLocalMapsStore2Record', found);
/**
 * Distance is put before the spread to match the record name, which lists the types in order:
 * decimal, integer, integer, store.
 */
export const DecimalIntegerIntegerLocalMapsStore2Record = record(
  'DecimalIntegerIntegerLocalMapsStore2Record',
  { Distance: decimal(), ...found },
);
