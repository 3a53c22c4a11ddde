import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['{src,server,content,art,layouts,pages,tools}/**/*.test.ts'],
    setupFiles: ['tools/testing/failOnErrors.ts'],
    reporters: ['default'],
    silent: 'passed-only',
    pool: 'threads',
    testTimeout: 20_000,
    experimental: { fsModuleCache: true },
  },
});
