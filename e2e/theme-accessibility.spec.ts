import { expect, type Page } from '@playwright/test';
import { barriersOn } from './barriers.ts';
import { test } from './gallery.ts';

async function roomsOf(page: Page, gallery: string): Promise<string[]> {
  await page.goto(gallery);
  return page.getByRole('navigation').getByRole('button').allTextContents();
}

const parts = [0, 1, 2, 3];
const languages = ['pl-PL', 'en-001'] as const;

for (const [part, locale] of parts.flatMap((part) => languages.map((locale) => [part, locale] as const)))
  test(`nothing in part ${part + 1} of the gallery is a barrier, ${locale}`, async ({
    page,
    gallery,
    show,
  }) => {
    test.setTimeout(90_000);
    const rooms = await roomsOf(page, gallery);
    for (const room of rooms.filter((_, at) => at % parts.length === part)) {
      await show(room, locale);
      expect(await barriersOn(page), room).toEqual([]);
    }
  });

/** Texts that are cut off by the edge of their box, and cannot be scrolled into view. */
function cutTexts(): string[] {
  const isCut = (text: Node): boolean => {
    const range = document.createRange();
    range.selectNodeContents(text);
    const { left, right, top, bottom, width } = range.getBoundingClientRect();
    let [canScrollAcross, canScrollDown] = [width <= 1, width <= 1];
    for (let box = text.parentElement; box; box = box.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(box);
      const edge = box.getBoundingClientRect();
      // Texts for screen readers only are one pixel large.
      if (edge.width <= 1) return false;
      canScrollAcross ||= overflowX === 'auto';
      canScrollDown ||= overflowY === 'auto';
      if (!canScrollAcross && overflowX !== 'visible' && (left < edge.left - 1 || right > edge.right + 1))
        return true;
      if (!canScrollDown && overflowY !== 'visible' && (top < edge.top - 1 || bottom > edge.bottom + 1))
        return true;
    }
    return false;
  };
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const cut: string[] = [];
  while (texts.nextNode()) {
    const { currentNode } = texts;
    const box = currentNode.parentElement ?? document.body;
    const isShown = box.checkVisibility({ visibilityProperty: true });
    // A line that ends in dots shows that there is more, and a tap opens it.
    const isWhole = getComputedStyle(box).textOverflow !== 'ellipsis';
    if (currentNode.textContent?.trim() && isShown && isWhole && isCut(currentNode))
      cut.push(currentNode.textContent);
  }
  return cut;
}

test('no text is cut off at twice the size', async ({ page, gallery, show }) => {
  test.setTimeout(300_000);
  for (const room of await roomsOf(page, gallery)) {
    await show(room);
    await page.addStyleTag({
      content: `:root { --font-size-h1: 64px; --font-size-h2: 48px; --font-size-h3: 32px;
        --font-size-base: 28px; --font-size-s: 24px; --font-size-xs: 20px; --font-size-xxs: 16px }`,
    });
    expect(await page.evaluate(cutTexts), room).toEqual([]);
  }
});
