import { afterEach, expect, test, vi } from 'vitest';
import { GetOperatingSystemJS } from './GetOperatingSystemJS.ts';

afterEach(() => vi.unstubAllGlobals());

test.each([
  { system: 'Android', userAgent: 'Mozilla/5.0 (Linux; Android 15; Pixel 7) Chrome/140', maxTouchPoints: 5 },
  { system: 'iOS', userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_1 like Mac OS X)', maxTouchPoints: 5 },
  { system: 'iOS', userAgent: 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Safari', maxTouchPoints: 5 },
  { system: 'unknown', userAgent: 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', maxTouchPoints: 0 },
  {
    system: 'Windows Phone',
    userAgent: 'Mozilla/5.0 (Windows Phone 10.0; Android 6.0.1)',
    maxTouchPoints: 5,
  },
])('$userAgent is $system', ({ system, ...phone }) => {
  vi.stubGlobal('navigator', phone);
  expect(GetOperatingSystemJS()).toBe(system);
});
