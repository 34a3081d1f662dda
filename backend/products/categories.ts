/*
 * Names the categories of the offers, each with an id, a label in Polish and English and two
 * colours. A shelf points to its category by key, so a product reaches this data through its shelf
 * and holds no category itself.
 */
import type { Both } from '../inLanguage.ts';

interface Category {
  id: number;
  label: Both;
  background: string;
  text: string;
}

/** The categories by which the offers of a leaflet are searched, in their order. */
export const categories = {
  produce: {
    id: 1,
    label: ['Owoce i warzywa', 'Fruit and vegetables'],
    background: '#378034',
    text: '#ffffff',
  },
  bakery: { id: 2, label: ['Pieczywo i ciasta', 'Bakery'], background: '#a9652a', text: '#ffffff' },
  dairy: { id: 3, label: ['Nabiał i jaja', 'Dairy and eggs'], background: '#1f6fb2', text: '#ffffff' },
  meat: { id: 4, label: ['Mięso i wędliny', 'Meat and cold cuts'], background: '#b3262e', text: '#ffffff' },
  fish: { id: 5, label: ['Ryby', 'Fish'], background: '#0f6a80', text: '#ffffff' },
  frozen: { id: 6, label: ['Mrożonki i lody', 'Frozen food'], background: '#3b63b5', text: '#ffffff' },
  pantry: { id: 7, label: ['Spiżarnia', 'Pantry'], background: '#8a5a12', text: '#ffffff' },
  sweets: {
    id: 8,
    label: ['Słodycze i przekąski', 'Sweets and snacks'],
    background: '#8a2f6b',
    text: '#ffffff',
  },
  drinks: {
    id: 9,
    label: ['Napoje, kawa i herbata', 'Drinks, coffee and tea'],
    background: '#b4470f',
    text: '#ffffff',
  },
  home: { id: 10, label: ['Dom i porządki', 'Home and cleaning'], background: '#4b4f8f', text: '#ffffff' },
  care: { id: 11, label: ['Uroda i higiena', 'Beauty and care'], background: '#a1366f', text: '#ffffff' },
  family: {
    id: 12,
    label: ['Dzieci i zwierzęta', 'Children and pets'],
    background: '#2d7d6e',
    text: '#ffffff',
  },
} satisfies Record<string, Category>;

/**
 * Because satisfies checks the entries without widening the object, this is the union of the
 * twelve keys. With a Record<string, Category> annotation it would be plain string, and a misspelt
 * category on a shelf would compile.
 */
export type CategoryName = keyof typeof categories;
