import { textSearch } from '../../common/textSearch.ts';
import { inAnyForm } from './inAnyForm.ts';

/**
 * The offers with the typed words, in any form in their names or as typed in their texts. Names that fit best come first:
 * with "ser", cheese before a dessert.
 */
export function searchOffers<Row extends { Name: string }>(
  offers: readonly Row[],
  typed: string,
  textOf = ({ Name }: Row) => Name,
): Row[] {
  const asTyped = textSearch(typed);
  const { words, finds, rank } = textSearch(typed, 1, inAnyForm);
  if (!words.length) return [...offers];
  return offers
    .filter((offer) => finds(offer.Name) || asTyped.finds(textOf(offer)))
    .map((offer) => ({ offer, rank: rank(offer.Name) }))
    .sort((one, other) => other.rank - one.rank)
    .map(({ offer }) => offer);
}
