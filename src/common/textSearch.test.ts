/*
 * Checks which texts a typed search finds, and that rank puts the better fit first. Each typed
 * word has to be in the text at least as a beginning; accents, case and word order do not matter.
 */
import { expect, test } from 'vitest';
import { textSearch } from './textSearch.ts';

// A number followed by another typed word has to match whole: "5 g" becomes "5" and "g", and "5"
// is not "500". A blank search has no words, so it finds everything.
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
  { typed: 'mlek', text: 'Świeże mleko', isFound: true },
  { typed: 'bułka', text: 'Zielona cebulka', isFound: false },
  { typed: 'rice', text: 'Half-price yoghurt', isFound: false },
  { typed: 'price', text: 'Half-price yoghurt', isFound: true },
  { typed: '2%', text: 'Mleko 3,2%', isFound: false },
  { typed: 'sok 0.5l', text: 'Sok, 0,5 l', isFound: true },
  { typed: 'sok 1l', text: 'Sok, 1,5 l', isFound: false },
  { typed: '5 g', text: 'Cukier, 500g', isFound: false },
  { typed: '500 g', text: 'Cukier, 500g', isFound: true },
  { typed: 'ice-cream', text: 'Dairy ice cream', isFound: true },
  { typed: 'sklep w Krakowie', text: 'Sklepy w mieście Kraków', isFound: true },
])('"$typed" in "$text": $isFound', ({ typed, text, isFound }) => {
  expect(textSearch(typed).finds(text)).toBe(isFound);
});

test('a whole word fits better than the beginning of another one', () => {
  const { rank } = textSearch('krakow');
  const streets = ['Polna', 'Krakowska', 'Aleja Kraków'];
  // The list starts in the reverse order, so the sort has to move it. "Polna" ranks 0, "Krakowska"
  // only begins with the word and gets 2, and "Aleja Kraków" has it whole for at least 3.
  expect(streets.sort((one, other) => rank(other) - rank(one))).toEqual([
    'Aleja Kraków',
    'Krakowska',
    'Polna',
  ]);
});
