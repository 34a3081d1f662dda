import { textSearch } from '../../common/textSearch.ts';

interface Named {
  Name: string;
}

/** Names that fit best come first: with "ser", cheese before a cheesecake. */
const bestFirst = <Row extends Named>(offers: readonly Row[], rank: (name: string) => number): Row[] =>
  offers
    .map((offer) => ({ offer, rank: rank(offer.Name) }))
    .sort((one, other) => other.rank - one.rank)
    .map(({ offer }) => offer);

/** The offers with all the typed words in their names, or in what `textOf` gives. */
export function searchOffers<Row extends Named>(
  offers: readonly Row[],
  typed: string,
  textOf = ({ Name }: Row) => Name,
): Row[] {
  const { finds, rank } = textSearch(typed);
  return bestFirst(
    offers.filter((offer) => finds(textOf(offer))),
    rank,
  );
}

/** For a search that finds nothing. */
export function similarOffers<Row extends Named>(offers: readonly Row[], typed: string): Row[] {
  const { resembles, rank } = textSearch(typed);
  return bestFirst(
    offers.filter(({ Name }) => resembles(Name)),
    rank,
  );
}
