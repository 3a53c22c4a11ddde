/*
 * Follows the static imports from `main.ts` through the source text and fails if one leads into a
 * feature. The dynamic import of `joinGame` does not match the pattern, so the walk stops there.
 */
import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import { expect, test } from 'vitest';

/** Imports of types, and those with `import()`, bring no code. */
const IMPORT = /^(?:import|export) (?!type )[^;]*?from '(\.[^']+)';/gm;
/**
 * The lookahead exempts `view/start`, the start scene's own screens.
 */
const OF_FEATURES = /^src\/(model|battle|points|view(?!\/start\/))\//;

function reachedFrom(file: string, reached = new Set<string>()): Set<string> {
  // Also ends import cycles.
  if (reached.has(file)) return reached;
  reached.add(file);
  for (const [, target] of readFileSync(file, 'utf8').matchAll(IMPORT)) {
    const path = join(dirname(file), target);
    reachedFrom(`${path}.ts`, reached);
  }
  return reached;
}

test('the start scene loads no model, fight, red dot or screen of a feature', () => {
  const reached = [...reachedFrom('src/start/main.ts')];
  expect(reached).toContain('src/view/start/Index.ts');
  expect(reached.filter((file) => OF_FEATURES.test(file))).toEqual([]);
});
