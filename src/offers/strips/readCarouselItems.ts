import { LocalCarousel } from '../../phoneData/offers/LocalCarousel.ts';
import { sql } from '../../runtime/database/sql.ts';
import { isCurrent } from './currentOffers.ts';

/** What a carousel shows today, in its order. */
export function readCarouselItems(CarouselId: number) {
  const { column } = LocalCarousel;
  const isShown = sql`(${column.IsIgnoreDate.is(true)} OR ${isCurrent(LocalCarousel)})`;
  const where = sql`${column.CarouselId.is(CarouselId)} AND ${isShown}`;
  return LocalCarousel.rows({ where, orderBy: sql`${column.Id}` });
}
