import { expect, test } from 'vitest';
import { outsideAddress } from './openExternal.ts';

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
