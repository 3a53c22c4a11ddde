import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import { fileURLToPath } from 'node:url';

/** The rooms from the ground up. A file imports from its own room and from earlier ones only. */
const ROOMS = [
  'src/platform',
  'src/defs',
  'src/core',
  'src/rules',
  'src/model',
  'src/ui',
  'src/widgets',
  'src/battle',
  'src/points',
  'src/view',
  'src/start',
  'art',
  'content',
  'layouts',
  'server',
  'pages',
  'tools',
];

/** The services share the client's vocabulary and rules, and nothing above them. */
const LAST_FOR_SERVER = ROOMS.indexOf('src/rules');

const IMPORT = /(?:from|import)\s*\(?\s*'(\.[^'$]+)'/g;
const EXEMPT = /\.test\.ts$|(^|\/)testing\//;

const floorOf = (path: string): number =>
  ROOMS.findIndex((room) => path === room || path.startsWith(`${room}/`));

/** Both paths start at the project's root. */
export function mayImport(file: string, target: string): boolean {
  const [own, other] = [floorOf(file), floorOf(target)];
  if (own < 0 || other < 0 || other > own) return false;
  return !(ROOMS[own] === 'server' && target.startsWith('src/') && other > LAST_FOR_SERVER);
}

/** Every import that goes against the order of the rooms, and every file that lies in no room. */
export function wrongImports(root: string): string[] {
  const found: string[] = [];
  for (const top of new Set(ROOMS.map((room) => room.split('/')[0]))) {
    for (const name of readdirSync(join(root, top), { recursive: true, encoding: 'utf8' })) {
      const file = join(top, name.replaceAll('\\', '/'));
      if (!file.endsWith('.ts') || EXEMPT.test(file)) continue;
      if (floorOf(file) < 0) found.push(`${file} lies in no room`);
      for (const [, target] of readFileSync(join(root, file), 'utf8').matchAll(IMPORT)) {
        const path = join(dirname(file), target);
        if (!mayImport(file, path)) found.push(`${file} must not import ${path}`);
      }
    }
  }
  return found;
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const wrong = wrongImports(process.cwd());
  for (const line of wrong) console.error(line);
  process.exitCode = wrong.length === 0 ? 0 : 1;
}
