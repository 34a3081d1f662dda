import { Fit, textSearch } from '../../common/textSearch.ts';

/**
 * The offers with all typed words, in any form in their names or as typed in their texts, and below them the similar ones.
 * Words that only begin so count until an offer has the whole ones: "maka" may become "makaron", but beside "Mąka" pasta is
 * only similar. Names that fit best come first: with "ser", cheese before a pizza with cheese.
 */
export function searchOffers<Row extends { Name: string }>(
  offers: readonly Row[],
  typed: string,
  textOf = ({ Name }: Row) => Name,
): { found: Row[]; similar: Row[] } {
  const { words, rate } = textSearch(typed);
  if (!words.length) return { found: [...offers], similar: [] };
  const rated = offers
    .map((offer) => ({ offer, ...rate(offer.Name, textOf(offer)) }))
    .sort((one, other) => other.rank - one.rank);
  const least = rated.some(({ fit }) => fit === Fit.whole) ? Fit.whole : Fit.begins;
  return {
    found: rated.filter(({ fit }) => fit >= least).map(({ offer }) => offer),
    similar: rated.filter(({ fit }) => fit > Fit.none && fit < least).map(({ offer }) => offer),
  };
}
