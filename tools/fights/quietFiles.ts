import { BOSSES, EFFECTS, FAIRIES, MONSTERS, PETS } from '../../art/cast';
import { FRAMES } from '../../art/figure/poses';
import { CLOTHES } from '../../art/figure/wardrobe';
import { MONSTER_FRAMES } from '../../art/monsters/beat';
import { clientLayouts } from '../../layouts';
import { clock } from '../../src/platform/clock/Clock';
import type { FileSource } from '../../src/platform/files/FileSource';
import { files } from '../../src/platform/files/Files';

/** Letters of actions in paths. */
const ACTIONS = { s: 'idle', r: 'run', a: 'attack', m: 'magic' } as const;
const EFFECT_FRAMES = 8;

/** How many frames the picture of a path has. */
function framesOf(path: string): number {
  const action = ACTIONS[/_([srma])\b/.exec(path)?.[1] as keyof typeof ACTIONS];
  if (!action) return EFFECT_FRAMES;
  return path.startsWith('role') ? FRAMES[action] : MONSTER_FRAMES[action];
}

const frame = { frame: [0, 0, 8, 8], source: [120, 140] };
export const atlasOf = (path: string) => ({
  picture: 'none.webp',
  density: 1,
  frames: Array.from({ length: framesOf(path) }, () => frame),
});
const FONT = { picture: 'none.webp', density: 1, size: 30, lineHeight: 30, chars: {} };

/** Animations with their real lengths, and no pictures. */
const source: FileSource = {
  text: (path) => Promise.resolve(JSON.stringify(path.endsWith('.fnt') ? FONT : atlasOf(path))),
  bytes: () => Promise.reject(new Error('there is no sound')),
  picture: () => Promise.resolve(undefined),
};

function* atlases(): Iterable<string> {
  const figures = [
    ...CLOTHES.map((id) => `role/r${id}`),
    ...[...MONSTERS, ...BOSSES, ...PETS].map(({ id }) => `monster/m${id}`),
  ];
  for (const figure of figures)
    for (const action of 'srma')
      for (let side = 0; side < 5; side++) yield `${figure}_${action}/${side}.atlas`;
  for (const { id } of EFFECTS) for (const side of 'ABCDE') yield `effect/e${id}${side}.atlas`;
  for (const job of [1, 2, 3, 4]) for (const id of FAIRIES) yield `angel/a${job}${id}_s.atlas`;
}

/** Lets files arrive that are on their way. */
export async function nextFiles(): Promise<void> {
  await new Promise(setImmediate);
  clock.step(0);
}

/** Puts everything into memory that a fight shows, so that it never waits for a file. */
export async function useQuietFiles(): Promise<void> {
  files.source = source;
  for (const [path, layout] of Object.entries(clientLayouts())) files.put(path, layout);
  files.loadAll([...atlases()]);
  while (files.loading > 0) await nextFiles();
}
