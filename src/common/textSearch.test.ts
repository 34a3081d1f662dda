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
  { typed: ' ', text: 'Sok', isFound: true },
])('"$typed" in "$text": $isFound', ({ typed, text, isFound }) => {
  expect(textSearch(typed).finds(text)).toBe(isFound);
});
