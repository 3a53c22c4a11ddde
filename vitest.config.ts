import { defineConfig } from 'vitest/config';

const testsIn = (rooms: string): string[] => [`{${rooms}}/**/*.test.ts`];

export default defineConfig({
  test: {
    setupFiles: ['tools/testing/failOnErrors.ts'],
    reporters: ['default'],
    silent: 'passed-only',
    pool: 'threads',
    // A thread for each file would load the same libraries again and again, which takes longer than most tests.
    isolate: false,
    // Only for what hangs: beside other work the longest tests take a minute.
    testTimeout: 120_000,
    hookTimeout: 60_000,
    experimental: { fsModuleCache: true },
    projects: [
      // There is one clock, one stage and one player in a client, so each file gets a client of its own.
      {
        extends: true,
        test: {
          name: 'client',
          include: testsIn('src,layouts,pages,tools'),
          setupFiles: ['tools/testing/ownClient.ts'],
        },
      },
      // Every start of the services has its own state, and to load all they consist of takes long.
      {
        extends: true,
        test: {
          name: 'services',
          include: testsIn('server,content,art'),
          setupFiles: ['tools/testing/takeBackTables.ts'],
        },
      },
    ],
  },
});
