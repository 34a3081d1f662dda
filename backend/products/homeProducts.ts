/*
 * Lists the household, care, family, pet and tobacco products, row by row under the shelf they
 * belong to. Each row is a tuple read by position: Polish name, English name, size, price in
 * grosze, drawing. The products module spreads this table after the fresh and packed ones and
 * turns the rows into products.
 */
import {
  blocks,
  bowl,
  bulb,
  candle,
  lighter,
  mug,
  pan,
  plant,
  sponges,
  towels,
} from '../pictures/drawings/household.ts';
import { baby, bubbles, drop, flower, leaves, paw, tooth } from '../pictures/drawings/motifs.ts';
import { bag, bar, flask, jar, packet, rolls, sprayer, tin, tube } from '../pictures/drawings/packs.ts';
import type { ProductTable } from './Product.ts';

/**
 * Order matters: a product's id is its position among all rows, and barcode, stock and novelty are
 * worked out from the id. A row put in the middle therefore renumbers all that follow it. The
 * English name is also the key to the measured edges of the drawing, so a renamed product falls
 * back to the default field. Sizes keep the Polish form with a decimal comma, since unit prices
 * are parsed from them: 900 ml for 699 grosze is 699 / 0.9, so 7,77 zł a litre.
 */
export const homeProducts: ProductTable = {
  cleaning: [
    [
      'Płyn do naczyń',
      'Washing-up liquid',
      '900 ml',
      699,
      flask('#7cc043', { second: '#f4f4f4', shows: bubbles }),
    ],
    ['Płyn do szyb', 'Window cleaner', '750 ml', 849, sprayer('#5ab4e0', { shows: bubbles })],
    ['Spray do łazienki', 'Bathroom spray', '750 ml', 1099, sprayer('#8f6fc4', { shows: drop() })],
    ['Proszek do prania', 'Washing powder', '3 kg', 3499, packet('#2f6fc4', { shows: bubbles })],
    [
      'Płyn do płukania',
      'Fabric softener',
      '1,8 l',
      1399,
      flask('#c79ad8', { second: '#7a4fa0', shows: flower() }),
    ],
    ['Ręczniki papierowe', 'Paper towels', '3 szt.', 999, rolls('#e8842c')],
    ['Papier toaletowy', 'Toilet paper', '8 szt.', 1599, rolls('#3f8fc4')],
    ['Zmywaki kuchenne', 'Kitchen sponges', '5 szt.', 399, sponges],
  ],
  care: [
    [
      'Szampon rumiankowy',
      'Camomile shampoo',
      '400 ml',
      1199,
      flask('#f4d35e', { second: '#4a9a48', shows: flower('#ffffff') }),
    ],
    ['Żel pod prysznic', 'Shower gel', '500 ml', 999, flask('#4fb0a5', { second: '#2a6f68', shows: leaves })],
    ['Mydło lawendowe', 'Lavender soap', '100 g', 349, bar('#a68ad0', { shows: flower() })],
    ['Pasta do zębów', 'Toothpaste', '100 ml', 799, tube('#2f9ec4', { shows: tooth })],
    ['Krem do rąk', 'Hand cream', '75 ml', 649, tube('#e89ab0', { shows: flower('#e86a92') })],
    [
      'Krem nawilżający',
      'Moisturising cream',
      '50 ml',
      1899,
      jar('#f2e6ee', { second: '#c77a9a', shows: leaves }),
    ],
  ],
  family: [
    ['Pieluchy, rozmiar 4', 'Nappies, size 4', '48 szt.', 4499, bag('#7cc0ea', { shows: baby })],
    ['Chusteczki nawilżane', 'Wet wipes', '72 szt.', 599, packet('#9ad0c0', { shows: baby })],
    ['Klocki drewniane', 'Wooden blocks', '30 szt.', 3999, blocks],
  ],
  pets: [
    ['Karma dla psa z wołowiną', 'Dog food with beef', '1,25 kg', 1299, bag('#b5482f', { shows: paw })],
    ['Karma dla kota z łososiem', 'Cat food with salmon', '400 g', 599, tin('#e07a8a', { shows: paw })],
    ['Miska ze stali i silikonu', 'Steel and silicone bowl', '1 szt.', 1999, bowl],
  ],
  home: [
    ['Patelnia 28 cm', 'Frying pan, 28 cm', '1 szt.', 6999, pan],
    ['Kubek ceramiczny', 'Ceramic mug', '1 szt.', 1499, mug()],
    ['Ręcznik bawełniany', 'Cotton towel', '1 szt.', 2499, towels()],
    ['Kwiat doniczkowy', 'Potted flower', '1 szt.', 1999, plant()],
    ['Żarówka LED 10 W', 'LED bulb, 10 W', '1 szt.', 1299, bulb],
    ['Świeca zapachowa', 'Scented candle', '1 szt.', 1699, candle],
  ],
  tobacco: [['Zapalniczka', 'Lighter', '1 szt.', 499, lighter]],
};
