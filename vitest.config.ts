import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['{src,server,content,art,layouts,pages,tools}/**/*.test.ts'],
    setupFiles: ['tools/testing/failOnErrors.ts'],
    reporters: ['default'],
    silent: 'passed-only',
    pool: 'threads',
    // Only for what hangs: beside other work the longest tests take a minute.
    testTimeout: 120_000,
    hookTimeout: 60_000,
    experimental: { fsModuleCache: true },
  },
});
