import { textSearch } from '../../common/textSearch.ts';

/** The offers whose text holds the typed words. Names that fit best come first: with "ser", cheese before a dessert. */
export function searchOffers<Row extends { Name: string }>(
  offers: readonly Row[],
  typed: string,
  textOf = ({ Name }: Row) => Name,
): Row[] {
  const { words, finds, rank } = textSearch(typed);
  if (!words.length) return [...offers];
  return offers
    .filter((offer) => finds(textOf(offer)))
    .sort((one, other) => rank(other.Name) - rank(one.Name));
}
