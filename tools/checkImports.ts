import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

/** Who may import whom. A room that is not listed under another one is closed to it. */
const ROOMS: Record<string, readonly string[]> = {
  'src/platform': [],
  'src/defs': ['src/platform'],
  'src/core': ['src/platform', 'src/defs'],
  'src/battle': ['src/core', 'src/model', 'src/ui', 'src/widgets', 'src/view', 'src/defs', 'src/platform'],
  'src/model': ['src/core', 'src/battle', 'src/widgets', 'src/defs', 'src/platform'],
  'src/ui': ['src/core', 'src/widgets', 'src/defs', 'src/platform'],
  'src/widgets': ['src/core', 'src/model', 'src/ui', 'src/defs', 'src/platform'],
  'src/points': ['src/core', 'src/model', 'src/widgets', 'src/defs', 'src/platform'],
  'src/view': [
    'src/core',
    'src/battle',
    'src/model',
    'src/ui',
    'src/widgets',
    'src/points',
    'src/defs',
    'src/platform',
  ],
  content: ['src/defs', 'art'],
  art: ['content', 'src/defs', 'src/ui'],
};

const IMPORT = /(?:from|import)\s*\(?\s*'(\.[^']+)'/g;

const roomOf = (path: string): string | undefined =>
  Object.keys(ROOMS).find((room) => path === room || path.startsWith(`${room}/`));

/** Every import that goes against the direction of the house. */
export function wrongImports(root: string): string[] {
  const found: string[] = [];
  for (const room of Object.keys(ROOMS)) {
    for (const file of sources(join(root, room))) {
      for (const [, target] of readFileSync(file, 'utf8').matchAll(IMPORT)) {
        const path = relative(root, join(dirname(file), target));
        const other = roomOf(path);
        const known = path.startsWith('src/') || other !== undefined;
        if (!known || other === room || (other && ROOMS[room].includes(other))) continue;
        found.push(`${relative(root, file)} must not import ${path}`);
      }
    }
  }
  return found;
}

function sources(folder: string): string[] {
  let entries: string[];
  try {
    entries = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  } catch {
    return [];
  }
  return entries
    .filter((name) => name.endsWith('.ts') && !name.endsWith('.test.ts'))
    .map((name) => join(folder, name));
}
