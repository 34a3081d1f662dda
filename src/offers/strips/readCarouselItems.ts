/*
 * Reads the rows of one carousel that are current, sorted by Id, with no limit on their number;
 * RenderCarouselByIdMainWidget reads its offers here.
 */
import { LocalCarousel } from '../../phoneData/offers/LocalCarousel.ts';
import { sql } from '../../runtime/database/sql.ts';
import { isCurrent } from '../details/period.ts';

/** What a carousel shows today, in its order. */
export function readCarouselItems(CarouselId: number) {
  const { column } = LocalCarousel;
  const where = sql`${column.CarouselId.is(CarouselId)} AND ${isCurrent(LocalCarousel)}`;
  return LocalCarousel.rows({ where, orderBy: sql`${column.Id}` });
}
