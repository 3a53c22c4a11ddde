import { afterAll, afterEach, beforeEach, expect, vi } from 'vitest';

/** An error in the console fails the test. One that expects errors replaces `console.error` or `faults.report`. */
const errors: string[] = [];
const write = console.error;

console.error = (...parts: unknown[]) => {
  errors.push(parts.map(String).join(' '));
  write.apply(console, parts);
};

beforeEach(() => void (errors.length = 0));
afterEach(() => expect(errors, 'errors in the console').toEqual([]));
// Other files share this thread. The console comes last, since a spy on it would bring the old one back.
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  console.error = write;
});
