/*
 * Holds the main menu's words in Polish and English. SectionItem looks its labels up by key, so
 * keys must match.
 */
import { texts } from '../../runtime/values/texts.ts';

export const barTexts = texts({
  'pl-PL': {
    home: 'Start',
    receipts: 'Paragony',
    more: 'Więcej',
    scanner: 'Skaner',
    card: 'Karta',
    close: 'Zamknij',
    closeCard: 'Zamknij kartę',
  },
  'en-001': {
    home: 'Home',
    receipts: 'Receipts',
    more: 'More',
    scanner: 'Scanner',
    card: 'Card',
    close: 'Close',
    closeCard: 'Close card',
  },
});
