import { signal } from '@preact/signals-core';
import { expect, test } from 'vitest';
import { LeafletReader } from './LeafletReader.ts';
import { enlargePage, movePage, wholePage } from './pageZoom.ts';

test('after the last page comes the first, unless the leaflet stops at its ends', () => {
  const pages = signal(24);
  const endless = new LeafletReader(pages, true, 23);
  endless.turn(1);
  expect(endless.page.value).toBe(0);
  endless.turn(-1);
  expect(endless.near.value.map(({ page }) => page)).toEqual([22, 23, 0]);
  const ending = new LeafletReader(pages, false, 23);
  ending.turn(1);
  expect(ending.page.value).toBe(23);
  expect(ending.near.value.map(({ page }) => page)).toEqual([22, 23]);
});

test('a page that was enlarged is whole again when it is turned', () => {
  const reader = new LeafletReader(signal(24), true);
  reader.zoom.value = { scale: 2, x: 10, y: 10 };
  reader.show(5);
  expect([reader.page.value, reader.zoom.value]).toEqual([5, wholePage]);
});

const sizes = { frame: { width: 400, height: 700 }, page: { width: 400, height: 560 } };

test('what lies under the fingers stays there while the page grows', () => {
  const zoom = enlargePage(wholePage, 2, { x: 100, y: -150 }, sizes);
  expect(zoom).toEqual({ scale: 2, x: -100 / 400, y: 150 / 560 });
  expect(enlargePage(zoom, 10, { x: 0, y: 0 }, sizes).scale).toBe(3);
  expect(enlargePage(zoom, 0.1, { x: 100, y: 0 }, sizes)).toEqual(wholePage);
});

test('an enlarged page cannot be moved out of its frame', () => {
  const atTheEdge = movePage({ scale: 2, x: 0, y: 0 }, 900, -900, sizes);
  expect(atTheEdge).toEqual({ scale: 2, x: 200 / 400, y: -210 / 560 });
  // On a turned phone, there is room for its whole width.
  const turned = { frame: { width: 700, height: 280 }, page: { width: 200, height: 280 } };
  expect(movePage(atTheEdge, 0, 0, turned)).toEqual({ scale: 2, x: 0, y: -210 / 560 });
});
