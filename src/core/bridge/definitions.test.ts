/*
 * Compares the hooks that make the definitions load with those whose signature in the text of
 * `Hooks.ts` mentions `Definitions`, so a hook added there cannot be forgotten in the list.
 */
import { readFileSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import { BrowserBridge } from './BrowserBridge';
import { definitions, loadDefinitions } from './definitions';
import { usePlatform } from './platform';

/** New ones each time that they are asked for. */
vi.mock('../../defs/gc', () => ({
  get gc() {
    return {};
  },
}));

/**
 * Cuts the text before each member indented by two spaces, so every piece begins with a hook's
 * name. Another layout of that file would break this.
 */
const hooks = readFileSync(new URL('Hooks.ts', import.meta.url), 'utf8').split(/^ {2}(?=\w+\()/m);
const readers = hooks.flatMap((hook) => (hook.includes(': Definitions') ? [hook.split('(')[0]] : []));

async function loadsFor(hook: string): Promise<boolean> {
  usePlatform(Object.assign(new BrowserBridge(), { [hook]: () => {} }));
  // Each load yields a new object, so a changed reference proves a load even after earlier ones.
  const before = definitions;
  await loadDefinitions();
  return definitions !== before;
}

test('the definitions come for every hook that reads them, and for no other', async () => {
  expect(readers).toContain('fixed_checkOpen');
  for (const hook of readers) expect([hook, await loadsFor(hook)]).toEqual([hook, true]);
  expect(await loadsFor('fixed_playSound')).toBe(false);
});
