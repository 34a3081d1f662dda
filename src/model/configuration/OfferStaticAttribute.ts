import { record } from '../../runtime/values/record.ts';
import { listRow } from '../commonRecords.ts';

/** The attributes of offers that have a fixed content, as far as the app names them. */
export const OfferStaticAttribute = { Novelty: 1 } as const;

export const OfferStaticAttributeRec = record('OfferStaticAttributeRec', listRow);
