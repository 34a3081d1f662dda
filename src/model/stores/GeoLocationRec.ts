import { decimal } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** A point on the map, in degrees. */
export const GeoLocationRec = record('GeoLocationRec', { Latitude: decimal(), Longitude: decimal() });
export type GeoLocationRec = RecordOf<typeof GeoLocationRec>;
