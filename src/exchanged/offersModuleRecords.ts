import { decimal, integer, longInteger, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

// Rows of the offer blocks' own queries.

const category = {
  BackgroundColor: text(),
  Label: text(),
  TextColor: text(),
  SearchCategoryId: longInteger(),
  Order: integer(),
};

/** A category as the search for leaflet offers shows it. */
export const TextTextTextLongIntegerIntegerRecord = record('TextTextTextLongIntegerIntegerRecord', category);

export const TextTextTextLongIntegerIntegerLocalSearchCategoryIdentifierRecord = record(
  'TextTextTextLongIntegerIntegerLocalSearchCategoryIdentifierRecord',
  { ...category, Id: longInteger() },
);

/** Nothing builds or reads it any more. */
export const QorProductRec = record('QorProductRec', {
  Header1: text(),
  Header2: text(),
  ReguralPrice: decimal(),
  PromotionPrice: decimal(),
  Url: text(),
  Unit: text(),
});
