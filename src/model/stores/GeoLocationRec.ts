import { decimal } from '../../runtime/fields.ts';
import { type RecordOf, record } from '../../runtime/record.ts';

/** A point on the map, in degrees. */
export const GeoLocationRec = record('GeoLocationRec', { Latitude: decimal(), Longitude: decimal() });
export type GeoLocationRec = RecordOf<typeof GeoLocationRec>;
