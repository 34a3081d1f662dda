import { expect, test } from 'vitest';
import { mainPageOrderText } from '../../sync/rows/Set_Client_MainPageOrder.ts';
import { readOrder } from './sectionOrder.ts';

test('sections keep the order in which they were sent, whatever their column `Order` says', () => {
  const order = mainPageOrderText([
    { MainPageOederTypeId: 'Carousel', CarouselId: 9, Order: 2 },
    { MainPageOederTypeId: 'J4y', CarouselId: 0, Order: 1 },
  ]);
  expect(readOrder(order)).toMatchObject([
    { MainPageOederTypeId: 'Carousel', CarouselId: 9, Oredr: 2 },
    { MainPageOederTypeId: 'J4y', Oredr: 1 },
  ]);
});

test.each(['', '[]', '[ ]', 'null', '{}', '[{"CarouselId":"many"}]', 'J4y, Qorm'])(
  'the text %j names no order',
  (text) => {
    expect(readOrder(text)).toBeUndefined();
  },
);
