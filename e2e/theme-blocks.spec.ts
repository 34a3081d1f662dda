import { expect } from '@playwright/test';
import { test } from './gallery.ts';

const cleaned = [
  // What is harmless stays letter for letter.
  '<h2 id="how" class="big" style="color: red">Jak?</h2><p>A&amp;B <a href="https://example.com/a?b=1&amp;c" target="_blank">x</a></p>',
  '<table><tbody><tr><td>1</td></tr></tbody></table><img src="https://example.com/a.png" alt="">',
  '<a href="external:https://example.com/">x</a><a href="tel:+48611234567">y</a><a href="#how">z</a>',
  '<svg viewBox="0 0 4 4"><path d="M0 0h4v4z" fill="#fff"></path></svg>',
  { markup: '<p onclick="bad()">a<script>bad()</script></p>', safe: '<p>a</p>' },
  { markup: '<img src="x" onerror="bad()">', safe: '<img src="x">' },
  {
    markup: '<a href="javascript:bad()">a</a><a href="jAva&#9;script:bad()">b</a>',
    safe: '<a>a</a><a>b</a>',
  },
  { markup: '<iframe src="/Zivrana/Home2"></iframe><iframe srcdoc="<script>"></iframe>a', safe: 'a' },
  {
    markup: '<iframe src="https://video.example/1" allowfullscreen="" onload="bad()"></iframe>',
    safe: '<iframe src="https://video.example/1" allowfullscreen="" sandbox="allow-scripts allow-same-origin allow-popups allow-presentation"></iframe>',
  },
  {
    markup:
      '<svg><foreignObject><p>a</p></foreignObject><image href="https://spy.example/a.png"></image><path onload="bad()"></path></svg>',
    safe: '<svg><image></image><path></path></svg>',
  },
].map((one) => (typeof one === 'string' ? { markup: one, safe: one } : one));

test('received markup keeps what is harmless and loses what could act', async ({ page, show }) => {
  await show('Blocks');
  const results = await page.evaluate(
    async (markups) => {
      const source = '/src/components/receivedText/cleanMarkup.ts';
      const { cleanMarkup } = await import(source);
      return markups.map((markup) => {
        const place = document.createElement('div');
        place.append(cleanMarkup(markup));
        return place.innerHTML;
      });
    },
    cleaned.map(({ markup }) => markup),
  );
  expect(results).toEqual(cleaned.map(({ safe }) => safe));
});

test('a link in a received text opens outside the app', async ({ page, context, show }) => {
  await context.route('https://example.com/**', (route) => route.fulfill({ body: 'outside' }));
  await show('Blocks');
  const opened = context.waitForEvent('page');
  await page.getByRole('link', { name: 'Więcej informacji' }).click();
  expect((await opened).url()).toBe('https://example.com/faq');
  await expect(page.getByRole('heading', { name: 'Bloki' })).toBeVisible();
});

test('searches while somebody types, and ends the search when the field is cleared', async ({
  page,
  show,
}) => {
  await show('Blocks');
  const field = page.getByRole('searchbox', { name: 'Szukaj…' });
  const events = page.locator('output');
  await field.pressSequentially('ml');
  await field.press('Enter');
  await expect(events).toHaveText('SearchEvent "ml"');
  await field.pressSequentially('eko');
  await expect(events).toHaveText('SearchEvent "ml", SearchEvent "mleko"');
  await page.getByRole('button', { name: 'Wyczyść' }).click();
  await expect(events).toHaveText(/SearchEvent ""$/);
  await expect(field).toBeFocused();
});

test('the label of a field makes room for what is in it', async ({ page, show }) => {
  await show('Blocks');
  const box = page.locator('.animated-label').first();
  const expectTop = (top: string) => expect(box.locator('.animated-label-text')).toHaveCSS('top', top);
  await expectTop('20px');
  await box.getByRole('textbox').focus();
  await expectTop('8px');
  await box.getByRole('textbox').blur();
  await expectTop('20px');
  await box.getByRole('textbox').fill('Ola');
  await box.getByRole('textbox').blur();
  await expectTop('8px');
  await expect(page.locator('.animated-label:has(select) .animated-label-text')).toHaveCSS('top', '8px');
});

test('the card lands after two seconds, whatever became of its pictures', async ({ page, show }) => {
  await page.clock.install();
  await show('Card animation');
  await page.evaluate(() => document.querySelector('.footer-simulator')?.remove());
  // From here on, time only passes when the test says so, however slow the machine is.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.getByRole('button', { name: 'Zaczynamy' }).click();
  await page.clock.runFor(1_900);
  await expect(page.getByRole('button', { name: 'Zaczynamy' })).toBeVisible();
  await page.clock.runFor(200);
  await expect(page.getByRole('button', { name: 'Gotowe' })).toBeVisible();
});
