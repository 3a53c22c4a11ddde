/*
 * Each row names an importing file, its target and the verdict expected of `mayImport`; `server`
 * (14) may not import `src/model` (4), although that room stands earlier.
 */
import { expect, test } from 'vitest';
import { mayImport } from './checkImports';

test.each([
  ['src/view/bag/Bag.ts', 'src/model/bag/BagEntity', true],
  ['src/model/bag/tabs.ts', 'src/widgets/item/ItemIcon', false],
  ['server/start.ts', 'src/rules/prices', true],
  ['server/start.ts', 'src/model/models', false],
  ['server/start.ts', 'layouts', true],
  ['art/kinds.ts', 'content/data', false],
  ['src/view/bag/Bag.ts', 'src/loose', false],
])('%s importing %s: %s', (file, target, allowed) => expect(mayImport(file, target)).toBe(allowed));
