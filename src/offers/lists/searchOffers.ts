import { textSearch } from '../../common/textSearch.ts';
import { inAnyForm, whatIsNamed } from './inAnyForm.ts';

interface Named {
  Name: string;
}

/** Names that fit best come first: with "ser", cheese before a dessert. */
function bestFirst<Row extends Named>(offers: readonly Row[], rank: (name: string) => number): Row[] {
  return offers
    .map((offer) => ({ offer, rank: rank(offer.Name) }))
    .sort((one, other) => other.rank - one.rank)
    .map(({ offer }) => offer);
}

/** The offers with the typed words, in any form in their names or as typed in their texts. */
export function searchOffers<Row extends Named>(
  offers: readonly Row[],
  typed: string,
  textOf = ({ Name }: Row) => Name,
): Row[] {
  const asTyped = textSearch(typed);
  const { words, finds, rank } = textSearch(typed, 1, inAnyForm);
  if (!words.length) return [...offers];
  return bestFirst(
    offers.filter((offer) => finds(offer.Name) || asTyped.finds(textOf(offer))),
    rank,
  );
}

/** For a search that finds nothing, the offers of what one of the words names: for "woda mineralna", any water. */
export function similarOffers<Row extends Named>(offers: readonly Row[], typed: string): Row[] {
  const { count } = textSearch(typed, 1, whatIsNamed);
  return bestFirst(
    offers.filter(({ Name }) => count(Name) > 0),
    textSearch(typed, 1, inAnyForm).rank,
  );
}
