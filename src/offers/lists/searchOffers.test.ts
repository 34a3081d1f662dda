import { expect, test } from 'vitest';
import { setLocale } from '../../runtime/values/texts.ts';
import { searchOffers } from './searchOffers.ts';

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
  'Kubek ceramiczny',
  'Konfitura wiśniowa',
];
const english = [
  'Cherry jam',
  'Cherries, 500 g',
  'Potato dumplings',
  'New potatoes',
  'Butter biscuits',
  'Butter 82%',
  'Tuna in its own juice',
  'Apple juice',
];

const search = (names: readonly string[], typed: string) => {
  const { found, similar } = searchOffers(
    names.map((Name) => ({ Name })),
    typed,
  );
  return { found: found.map(({ Name }) => Name), similar: similar.map(({ Name }) => Name) };
};

test.each([
  ['jabłko', ['Jabłka Gala', 'Sok jabłkowy, 1 l']],
  ['truskawka', ['Truskawki, 500 g', 'Lody truskawkowe']],
  ['lody truskawka', ['Lody truskawkowe']],
  ['truskawki 500g', ['Truskawki, 500 g']],
  ['ogórek', ['Ogórki']],
  ['jajko', ['Jaja, 10 szt.']],
  ['mąka', ['Mąka pszenna']],
  ['makar', ['Makaron pełnoziarnisty']],
  ['kubki', ['Kubek ceramiczny']],
  ['wiśnie', ['Konfitura wiśniowa']],
  ['masło', ['Masło', 'Sałata masłowa']],
  ['szynka', ['Szynka', 'Parówki z szynki']],
  ['wołowina', ['Mięso wołowe']],
  ['soki', ['Sok jabłkowy, 1 l']],
  ['woda 1.5l', ['Woda, 1,5 l']],
  ['wódka', []],
  ['woda 5l', []],
  ['sery', ['Ser w kawałku']],
])('"%s" finds %j', (typed, names) => {
  expect(search(polish, typed).found).toEqual(names);
});

test.each([
  ['woda mineralna', ['Woda, 1,5 l']],
  ['mąka', ['Makaron pełnoziarnisty']],
  ['płyn 5l', []],
  ['czerwone wino', []],
  ['parówki z szynki', ['Szynka']],
  ['kasza ziarnista', ['Makaron pełnoziarnisty']],
  ['bułka', []],
  ['', []],
])('similar to "%s" are %j', (typed, names) => {
  expect(search(polish, typed).similar).toEqual(names);
});

test.each([
  ['cherry', ['Cherries, 500 g', 'Cherry jam']],
  ['potato', ['New potatoes', 'Potato dumplings']],
  ['butter', ['Butter 82%', 'Butter biscuits']],
  ['juice', ['Apple juice', 'Tuna in its own juice']],
])('in English, "%s" finds %j', (typed, names) => {
  setLocale('en-001');
  expect(search(english, typed).found).toEqual(names);
});

test.each([
  ['vegetable', ['Peas']],
  ['juice', []],
])('a description has "%s" only as typed: %j', (typed, names) => {
  const offers = [
    { Name: 'Peas', description: 'Fresh vegetables' },
    { Name: 'Pears', description: 'Ripe and juicy' },
  ];
  const { found } = searchOffers(offers, typed, ({ description }) => description);
  expect(found.map(({ Name }) => Name)).toEqual(names);
});
