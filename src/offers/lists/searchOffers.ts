import { textSearch } from '../../common/textSearch.ts';

interface Named {
  Id: number;
  Name: string;
}

/** Names that fit best come first: with "ser", cheese before a cheesecake. */
const bestFirst = <Row extends Named>(offers: readonly Row[], rank: (name: string) => number): Row[] =>
  offers
    .map((offer) => ({ offer, rank: rank(offer.Name) }))
    .sort((one, other) => other.rank - one.rank)
    .map(({ offer }) => offer);

/** The offers with the typed words, in any form in their names or as typed in their texts. */
export function searchOffers<Row extends Named>(
  offers: readonly Row[],
  typed: string,
  textOf = ({ Name }: Row) => Name,
): Row[] {
  const { finds, mentions, rank } = textSearch(typed);
  return bestFirst(
    offers.filter((offer) => finds(offer.Name) || mentions(textOf(offer))),
    rank,
  );
}

/** What a search has not found, and what is similar all the same. */
export function similarOffers<Row extends Named>(
  offers: readonly Row[],
  typed: string,
  found: readonly Row[] = [],
): Row[] {
  const { resembles, rank } = textSearch(typed);
  const known = new Set(found.map(({ Id }) => Id));
  return bestFirst(
    offers.filter(({ Id, Name }) => !known.has(Id) && resembles(Name)),
    rank,
  );
}
