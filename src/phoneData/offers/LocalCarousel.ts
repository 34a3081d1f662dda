import { table } from '../../runtime/database/table.ts';
import { boolean, decimal, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { offerColumns } from './offerColumns.ts';

export const LocalCarouselRec = record('LocalCarouselRec', {
  ...offerColumns,
  /** The carousel's own id, which its header carries too; not the header row's key. */
  CarouselId: longInteger(),
  StaticContentId: longInteger(),
  LeafletVersionId: longInteger(),
  LeafletId: longInteger(),
  IsIgnoreDate: boolean(),
  Savings: text(),
  ReferencePrice: decimal(),
  /** In percent. */
  DiscountToReferencePrices: text(),
});
export type LocalCarouselRec = RecordOf<typeof LocalCarouselRec>;

/** The items of all carousels. */
export const LocalCarousel = table('LocalCarousel', {
  physicalName: 'OSUSR_gum_LocalCarousel',
  record: LocalCarouselRec,
  belongsTo: 'customer',
});
