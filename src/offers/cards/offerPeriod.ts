import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { noDate } from '../../runtime/values/dateTime.ts';

export const dayAndMonth = (date: string) => `${date.slice(8, 10)}.${date.slice(5, 7)}`;

/** "13.01 - 20.01", below each other on a narrow card. Empty when one of the days is not known. */
export function offerPeriod(start: string, end: string, Size = ''): string {
  if (start <= noDate || end <= noDate) return '';
  return dayAndMonth(start) + (Size === ProductCard_Size.medium ? '\r\n' : ' - ') + dayAndMonth(end);
}
