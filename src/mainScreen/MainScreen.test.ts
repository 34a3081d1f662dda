/*
 * Walks a fresh `MainScreen` through taps and back presses and compares the section on show at the
 * end. Each row gives the section to start with, the steps and the expected result. A step is
 * either a section to ask for or the word `back`.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { startPhone } from '../../test/startPhone.ts';
import { HomeSection } from '../model/HomeSection.ts';
import { MainScreen } from './MainScreen.ts';

const { Home, Welcome, KXCard, Transaction, More } = HomeSection;
const back = 'back';

beforeEach(async () => {
  globalThis.simulatedPhone = { facilities: { AppCloser: async () => {} } };
  await startPhone();
});
afterEach(() => {
  globalThis.simulatedPhone = undefined;
});

// The row that forbids a repeat runs like this: Home, More; then Home, More, Transaction; a tap on
// More cuts the list to Home, More; Transaction is added again; two back presses leave More, then
// Home.
test.each([
  { name: 'the card closes to the section below', from: More, steps: [KXCard, KXCard], shown: More },
  { name: 'a card that opened first closes to the home section', from: KXCard, steps: [KXCard], shown: Home },
  { name: 'back leads from the card to the section below', from: More, steps: [KXCard, back], shown: More },
  { name: 'back again leads home', from: More, steps: [KXCard, back, back], shown: Home },
  {
    name: 'the card closes to the latest section',
    from: KXCard,
    steps: [More, KXCard, KXCard],
    shown: More,
  },
  {
    name: 'back leads to the section before the card',
    from: More,
    steps: [KXCard, Transaction, back],
    shown: More,
  },
  {
    name: 'back never leads to a section twice',
    from: More,
    steps: [Transaction, More, Transaction, back, back],
    shown: Home,
  },
  {
    name: 'back from the home section leads nowhere else',
    from: More,
    steps: [Transaction, Home, back],
    shown: Home,
  },
  {
    name: 'back leads on as if no card had been there',
    from: More,
    steps: [KXCard, KXCard, back],
    shown: Home,
  },
  { name: 'a tap on the section on show changes nothing', from: More, steps: [More, back], shown: Home },
  { name: 'back on home closes the app', from: Transaction, steps: [Home, back], shown: Home },
  { name: 'any other number is the welcome section', from: 9 as HomeSection, steps: [], shown: Welcome },
])('$name', async ({ from, steps, shown }) => {
  const main = new MainScreen(from);
  for (const step of steps) {
    // Both calls only hand over a way. The section changes once it is taken, so each step is taken
    // before the next one is worked out.
    const way = step === back ? await main.goBack() : main.changeSection(step as HomeSection);
    way?.take();
  }
  expect(main.activeSection.value).toBe(shown);
});
