import { defineConfig } from 'vitest/config';

const testsIn = (rooms: string): string[] => [`{${rooms}}/**/*.test.ts`];

/** Only ends what hangs, so it is far beyond what the longest test takes on a slow and busy machine. */
const LIMIT = 10 * 60_000;

export default defineConfig({
  test: {
    setupFiles: ['tools/testing/failOnErrors.ts'],
    reporters: ['default'],
    silent: 'passed-only',
    pool: 'threads',
    // A thread for each file would load the same libraries again and again, which takes longer than most tests.
    isolate: false,
    testTimeout: LIMIT,
    hookTimeout: LIMIT,
    // It ends before its test does, and so can tell what was wrong.
    expect: { poll: { timeout: LIMIT / 2 } },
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
