import { expect, test } from 'vitest';
import { setLocale } from '../../runtime/values/texts.ts';
import { searchOffers, similarOffers } from './searchOffers.ts';

const polish = [
  'Sok jabłkowy, 1 l',
  'Jabłka Gala',
  'Lody truskawkowe',
  'Truskawki, 500 g',
  'Ogórki',
  'Jaja, 10 szt.',
  'Makaron pełnoziarnisty',
  'Mąka pszenna',
  'Sałata masłowa',
  'Masło',
  'Parówki z szynki',
  'Szynka',
  'Mięso wołowe',
  'Woda, 1,5 l',
  'Ser w kawałku',
  'Chipsy z cebulką',
];
const english = [
  'Cherry jam',
  'Cherries, 500 g',
  'Potato dumplings',
  'New potatoes',
  'Butter biscuits',
  'Butter 82%',
];

test.each([
  ['jabłko', ['Jabłka Gala', 'Sok jabłkowy, 1 l']],
  ['truskawka', ['Truskawki, 500 g', 'Lody truskawkowe']],
  ['lody truskawka', ['Lody truskawkowe']],
  ['truskawki 500g', ['Truskawki, 500 g']],
  ['ogórek', ['Ogórki']],
  ['jajko', ['Jaja, 10 szt.']],
  ['maka', ['Mąka pszenna', 'Makaron pełnoziarnisty']],
  ['masło', ['Masło', 'Sałata masłowa']],
  ['szynka', ['Szynka', 'Parówki z szynki']],
  ['wołowina', ['Mięso wołowe']],
  ['soki', ['Sok jabłkowy, 1 l']],
  ['woda 1.5l', ['Woda, 1,5 l']],
  ['wódka', []],
  ['woda 5l', []],
  ['sery', ['Ser w kawałku']],
])('"%s" finds %j', (typed, names) => {
  const offers = polish.map((Name, Id) => ({ Id, Name }));
  expect(searchOffers(offers, typed).map(({ Name }) => Name)).toEqual(names);
});

test.each([
  ['woda mineralna', ['Woda, 1,5 l']],
  ['płyn 5l', []],
  ['czerwone wino', []],
  ['parówki z szynki', ['Szynka']],
  ['kasza ziarnista', ['Makaron pełnoziarnisty']],
  ['bułka', []],
  ['', []],
])('similar to "%s" are %j', (typed, names) => {
  const offers = polish.map((Name, Id) => ({ Id, Name }));
  expect(similarOffers(offers, typed, searchOffers(offers, typed)).map(({ Name }) => Name)).toEqual(names);
});

test.each([
  ['cherry', ['Cherries, 500 g', 'Cherry jam']],
  ['potato', ['New potatoes', 'Potato dumplings']],
  ['butter', ['Butter 82%', 'Butter biscuits']],
])('in English, "%s" finds %j', (typed, names) => {
  setLocale('en-001');
  const offers = english.map((Name, Id) => ({ Id, Name }));
  expect(searchOffers(offers, typed).map(({ Name }) => Name)).toEqual(names);
});
