/*
 * Compares the generated text with the contents of `FILE` character by character, with the console
 * muted meanwhile.
 */
import { readFileSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import { FILE, guidePlacesFile } from './makeGuidePlaces';

test('the tutorial points where things stand', () => {
  for (const kind of ['log', 'warn', 'error'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  expect(guidePlacesFile()).toBe(readFileSync(FILE, 'utf8'));
});
