import { table } from '../../runtime/database/table.ts';
import { boolean, dateTime, integer, longInteger } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { offerColumns } from './offerColumns.ts';

export const LocalJ4yRec = record('LocalJ4yRec', {
  ...offerColumns,
  CycleId: longInteger(),
  /** Its place in the back end's answer, which the phone numbers. */
  Order: integer(),
  /** Belongs to the mascot-toy promotion. */
  IsKipplets: boolean(),
  /** The wait for the second shake game: from when, for how long, and whether its countdown is still due. */
  S2LocalTime: dateTime(),
  S2TimerSeconds: integer(),
  S2ShowTimer: boolean(),
});
export type LocalJ4yRec = RecordOf<typeof LocalJ4yRec>;

/** The customer's personal offers. */
export const LocalJ4y = table('LocalJ4y', {
  physicalName: 'OSUSR_gum_LocalJ4y',
  record: LocalJ4yRec,
  belongsTo: 'customer',
});

/** The offer that a shake game gave. */
export const ShakedOffer1 = (OfferIdExt: string) => LocalJ4y.rows({ where: { OfferIdExt } });
