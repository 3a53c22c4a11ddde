/*
 * Compares the screen table with the registered classes and the opening limits in the client's
 * settings.
 */
import { expect, test } from 'vitest';
import { screens } from '../src/defs/screens/screens';
import { classes } from '../src/platform/layout/ClassRegistry';
import { registerClasses } from '../src/start/registerClasses';
import { clientConfig } from './clientConfig';

test('exactly those screens are switched off that have no class', () => {
  registerClasses();
  const made = new Set(classes.names.map((name) => classes.get(name)!.name));
  const { openMap = {} } = clientConfig;
  // The comparison with 1000 binds first. A screen is wrong if it has a class and a limit above
  // 1000, or has neither; a missing limit compares as false.
  const wrong = Object.entries(screens).filter(([name, { url }]) => made.has(name) === openMap[url] > 1000);
  expect(wrong.map(([name]) => name)).toEqual([]);
});
