import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['{src,forOtherModules,backend,scripts}/**/*.test.ts'],
    env: { TZ: 'Europe/Warsaw' },
    silent: 'passed-only',
    // Generous, since the machine may be busy with other things.
    testTimeout: 30_000,
  },
});
