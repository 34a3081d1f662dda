import { integer, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** What a tap on a topic opens: a further level, or the form. */
export const ItemDeepness = { Type: 1, Category: 2, Subcategory: 3, Form: 4 } as const;
export type ItemDeepness = (typeof ItemDeepness)[keyof typeof ItemDeepness];

/** A topic of the customer service. */
export const ItemsRec = record('ItemsRec', {
  Id: longInteger(),
  /** 0 for the topics that are offered first. */
  ParentItemsId: longInteger(),
  ItemDeepnessId: integer<ItemDeepness | 0>(),
  ItemsTypeId: integer(),
  Name_PL: text(),
  Name_EN: text(),
});
export type ItemsRec = RecordOf<typeof ItemsRec>;
