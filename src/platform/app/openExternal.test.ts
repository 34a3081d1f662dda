import { afterEach, expect, test, vi } from 'vitest';
import { to } from '../../runtime/navigation/navigation.ts';
import { screen } from '../../runtime/navigation/screen.ts';
import { openDeepLink, openInApp, outsideAddress } from './openExternal.ts';

const page = 'https://localhost/Zivrana/FAQTopicDetails?Id=4';

test.each([
  { address: 'https://example.com/a?b=external:c', opened: 'https://example.com/a?b=external:c' },
  { address: 'external:external:https://example.com/', opened: 'https://example.com/' },
  { address: 'mailto:bok@example.com', opened: 'mailto:bok@example.com' },
  { address: 'tel:+48611234567', opened: 'tel:+48611234567' },
  { address: `external:${page}#how`, opened: `${page}#how` },
  { address: 'javascript:alert(1)', opened: undefined },
  { address: 'external: JavaScript:alert(1)', opened: undefined },
  { address: 'data:text/html,<script>alert(1)</script>', opened: undefined },
  { address: 'file:///data/user/0/app.db', opened: undefined },
  { address: 'https://', opened: undefined },
])('$address opens $opened', ({ address, opened }) => {
  expect(outsideAddress(address, page)?.href).toBe(opened);
});

test('an iPhone’s own kind of address leads to the app’s screens, and nowhere else', () => {
  vi.stubGlobal('location', new URL('capacitor://localhost/'));
  const help = screen('Help', { flow: 'menu' });
  expect(openDeepLink('/Zivrana/Help')?.aim).toEqual(to(help).aim);
  expect(openDeepLink('capacitor://other/Zivrana/Help')).toBeUndefined();
});

afterEach(() => {
  globalThis.simulatedPhone = undefined;
  vi.unstubAllGlobals();
});

test('a page is shown on top of the app, and a telephone number is dialled', async () => {
  const open = vi.fn();
  globalThis.simulatedPhone = { facilities: { InAppBrowser: { open } } };
  const assign = vi.fn();
  vi.stubGlobal('location', Object.assign(new URL(page), { assign }));
  await openInApp('https://example.com/terms')?.take();
  await openInApp('tel:+48611234567')?.take();
  expect(open.mock.calls).toEqual([['https://example.com/terms']]);
  expect(assign.mock.calls.map(String)).toEqual(['tel:+48611234567']);
});
