import { afterAll, afterEach, beforeEach, expect } from 'vitest';

/** An error in the console fails the test. One that expects errors replaces `console.error` or `faults.report`. */
const errors: string[] = [];
const write = console.error;

console.error = (...parts: unknown[]) => {
  errors.push(parts.map(String).join(' '));
  write.apply(console, parts);
};

beforeEach(() => void (errors.length = 0));
afterEach(() => expect(errors, 'errors in the console').toEqual([]));
// Other files may share this console.
afterAll(() => void (console.error = write));
