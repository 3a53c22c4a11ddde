import { appendFileSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { versionOf } from './versionOf';

const SOURCES = {
  'map.ts': "import {\n  type Leaf,\n  oak,\n} from './trees';\nimport type { Pose } from './pose';\n",
  'trees/index.ts': "export { oak } from './oak';\n",
  'trees/oak.ts': "import { ground } from '../map';\n",
  'pose.ts': '',
  'hero.ts': "import { oak } from './trees';\n",
};

test.each([
  ['map.ts', true],
  ['trees/oak.ts', true],
  ['pose.ts', false],
  ['hero.ts', false],
])('an edit of %s gives the maps a new version: %s', (edited, isNew) => {
  const folder = mkdtempSync(join(tmpdir(), 'programs-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  mkdirSync(join(folder, 'trees'));
  for (const [name, source] of Object.entries(SOURCES)) writeFileSync(join(folder, name), source);

  const before = versionOf([join(folder, 'map.ts')]);
  appendFileSync(join(folder, edited), '// edited\n');
  expect(versionOf([join(folder, 'map.ts')]) !== before).toBe(isNew);
});
