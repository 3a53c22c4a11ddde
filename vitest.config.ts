import { defineConfig } from 'vitest/config';

const testsIn = (rooms: string): string[] => [`{${rooms}}/**/*.test.ts`];

export default defineConfig({
  test: {
    setupFiles: ['tools/testing/failOnErrors.ts'],
    reporters: ['default'],
    silent: 'passed-only',
    pool: 'threads',
    // Only for what hangs: beside other work the longest tests take a minute.
    testTimeout: 120_000,
    hookTimeout: 60_000,
    experimental: { fsModuleCache: true },
    projects: [
      // There is one clock, one stage and one player in a client, so each file gets a client of its own.
      { extends: true, test: { name: 'client', include: testsIn('src,layouts,pages,tools') } },
      // Every start of the services has its own state. To load all they consist of takes longer than most tests.
      {
        extends: true,
        test: { name: 'services', include: testsIn('server,content,art'), isolate: false },
      },
    ],
  },
});
