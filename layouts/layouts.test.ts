import { expect, test } from 'vitest';
import { clientLayouts } from '.';
import { differences } from './kit/compare';

test('every layout keeps the members, names, texts and cells that screens rely on', () => {
  const found = Object.entries(clientLayouts()).flatMap(([path, layout]) =>
    differences(path.replace(/^zel\/|\.json$/g, ''), layout),
  );
  expect(found).toEqual([]);
});
