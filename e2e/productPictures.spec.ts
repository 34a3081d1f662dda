import { writeFileSync } from 'node:fs';
import { isDeepStrictEqual } from 'node:util';
import { expect } from '@playwright/test';
import measured from '../backend/pictures/edges.json' with { type: 'json' };
import { products } from '../backend/products/products.ts';
import { test } from './test.ts';

test('it is known where each product ends in its drawing', async ({ page }) => {
  const drawings = products.map(({ name: [, english], draw }) => `<g id="${english}">${draw('')}</g>`);
  await page.setContent(`<svg>${drawings.join('')}</svg>`);
  const edges = await page.locator('svg > g').evaluateAll((groups) =>
    Object.fromEntries(
      groups.map((group) => {
        const { x, y, width, height } = (group as SVGGElement).getBBox();
        return [group.id, [x, y, x + width, y + height].map(Math.round)];
      }),
    ),
  );
  // Only a browser can measure them. So whoever has drawn something finds its edges written, and runs this again.
  if (!isDeepStrictEqual(edges, measured))
    writeFileSync('backend/pictures/edges.json', JSON.stringify(edges));
  expect(measured).toEqual(edges);
});
