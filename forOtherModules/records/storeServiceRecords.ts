import { single } from '../../src/model/wrapper.ts';
import { decimal, named, required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

/** Which stores a list starts with. */
export const CustomerStoreType = { Nearest: 'Nearest' } as const;
export const CustomerStoreTypeRec = single('CustomerStoreTypeRec', { Id: required(text()) });
export const FirstPageStoreWidgetRec = single('FirstPageStoreWidgetRec', { Id: required(text()) });

export const LatLngRec = record('LatLngRec', { Lat: named('lat', decimal()), Lng: named('lng', decimal()) });
