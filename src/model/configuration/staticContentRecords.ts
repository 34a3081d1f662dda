import { binary, boolean, dateTime, integer, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** What belongs to an attribute of offers in the customer's language. */
export const StaticContentSyncStructRec = record('StaticContentSyncStructRec', {
  /** One of `OfferStaticAttribute`. */
  AttributeId: integer(),
  Description: text(),
  ImageUrl: text(),
  ImageData: binary(),
  ShowDescription: boolean(),
  ShowImage: boolean(),
  UpdatedOn: dateTime(),
  IsDirectionURL: boolean(),
  ExternalURL: text(),
});
export type StaticContentSyncStructRec = RecordOf<typeof StaticContentSyncStructRec>;
