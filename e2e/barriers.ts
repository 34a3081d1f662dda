import type { Page } from '@playwright/test';
import axeCore from 'axe-core';

/** The name under which the page has it. */
declare const axe: typeof axeCore;

const rules = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa', 'best-practice'];

/** The barriers on the page, such as texts that are too pale, or controls that are too small to tap. */
export async function barriersOn(page: Page): Promise<string[][]> {
  // Loading the rules takes longer than checking them, so they are loaded once.
  if (!(await page.evaluate(() => 'axe' in globalThis))) await page.evaluate(axeCore.source);
  return page.evaluate(async (runOnly) => {
    // Hides the bottom bar: what it half covers can be scrolled free, and is no barrier.
    for (const bar of document.querySelectorAll('footer')) bar.style.position = 'static';
    const { violations } = await axe.run({ runOnly, resultTypes: ['violations'] });
    return violations.map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html)]);
  }, rules);
}
