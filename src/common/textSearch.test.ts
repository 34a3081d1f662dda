import { expect, test } from 'vitest';
import { textSearch } from './textSearch.ts';

test.each([
  { typed: 'zurek', text: 'Żurek staropolski', isFound: true },
  { typed: 'ŻÓŁĆ', text: 'zolc', isFound: true },
  { typed: ' lody   sliwk', text: 'Śliwkowe lody', isFound: true },
  { typed: 'lody miętowe', text: 'Lody śliwkowe', isFound: false },
  { typed: '100%', text: 'Sok 100% z jabłek', isFound: true },
  { typed: '%', text: 'Sok z jabłek', isFound: false },
  { typed: 's_k', text: 'Sok', isFound: false },
  { typed: 'Kraków, Polna', text: 'Polna 5 Kraków', isFound: true },
  { typed: 'kraków,polna', text: 'Polna 5 Kraków', isFound: true },
  { typed: '1,5%', text: 'Mleko 15%', isFound: false },
  { typed: ' ', text: 'Sok', isFound: true },
])('"$typed" in "$text": $isFound', ({ typed, text, isFound }) => {
  expect(textSearch(typed).finds(text)).toBe(isFound);
});

test('a text with a word that begins as typed fits better than one that only holds it', () => {
  const { rank } = textSearch('wroclaw');
  const towns = ['Opole', 'Inowrocław', 'Wrocław'];
  expect(towns.sort((one, other) => rank(other) - rank(one))).toEqual(['Wrocław', 'Inowrocław', 'Opole']);
});
