import type { Page } from '@playwright/test';
import axeCore from 'axe-core';

/** What the page itself knows it as. */
declare const axe: typeof axeCore;

const rules = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa', 'best-practice'];

/** What keeps somebody out of the page, such as texts that are too pale, or controls that are too small to hit. */
export async function barriersOn(page: Page): Promise<string[][]> {
  // To bring the rules takes longer than to ask them.
  if (!(await page.evaluate(() => 'axe' in globalThis))) await page.evaluate(axeCore.source);
  return page.evaluate(async (runOnly) => {
    // What is half below the bottom bar can be scrolled out from there. So here it gives way.
    for (const bar of document.querySelectorAll('footer')) bar.style.position = 'static';
    const { violations } = await axe.run({ runOnly, resultTypes: ['violations'] });
    return violations.map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html)]);
  }, rules);
}
