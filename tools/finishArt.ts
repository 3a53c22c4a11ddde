import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { rowOf } from '../content/data';
import { ownerOf } from '../art/kinds';
import { Studio } from '../art/Studio';

/**
 * `npx tsx tools/finishArt.ts` draws what a newcomer meets in the first quarter of an hour into "finished", which
 * ships with the project: nobody waits for these pictures. Everything else is drawn when it is asked for.
 */
const FINISHED = fileURLToPath(new URL('../art/finished/', import.meta.url));

/** What `art/sound/record.ts` makes. */
const RECORDED = /^(music|sound)\b/;

const FIRST_COPY = 100_001;
/** Stages whose land and folk are ready, and those whose bosses and companions are. */
const STAGES = 30;
const NEAR_STAGES = 15;
const FIRST_HEROES = [1, 2, 3, 4];

/** Light on buttons, cells and chests, and what a success looks like. */
const SCREEN =
  'ue3 ue6 ue15 ue27 ue28 ue34 ue35 ue37 ue43 ue44 ue52 ue56 ue81 ue128 ue129 ue130 ue131 ue133 ue135';
const MORE_SCREEN = 'ue136 ue139 ue143 ue144 ue145 ue150 ue156 ue157 ue158 ue159';

/** Who explains the game. */
const SPEAKERS = ['ui_comm2/npc_ta1.png', 'ui_comm2/npc_ta2.png', 'ui_comm2/npc_ta5.png'];

const headOf = (id: number | string) => `ui_monster/head_${String(id).padStart(5, '0')}.png`;

const existing = <T>(values: readonly (T | undefined)[]) =>
  [...new Set(values)].filter((value) => value !== undefined);

function firstFiles(): string[] {
  const copies = existing(Array.from({ length: STAGES }, (_, i) => rowOf('t_copy', FIRST_COPY + i)));
  const near = copies.slice(0, NEAR_STAGES);
  const partners = near.map(({ friend }) => friend).filter((id): id is number => typeof id === 'number');
  const heroes = existing([...FIRST_HEROES, ...partners].map((id) => rowOf('t_hero', id)));
  const monsters = existing(
    [
      ...copies.flatMap(({ randMonsters }) => (randMonsters ?? []) as number[]),
      ...near.map(({ id, bossID }) => bossID || id),
    ].map((id) => rowOf('t_monster', id)),
  );
  const skills = existing(
    [
      ...heroes.flatMap(({ skillIds }) => skillIds ?? []),
      ...monsters.flatMap(({ skillIds }) => skillIds ?? []),
    ].map((id) => rowOf('t_skill', id)),
  );
  const effects = existing([
    2,
    7,
    ...skills.flatMap((skill) => [skill.casterEffect, skill.targetEffect, skill.flyEffect]),
  ]).filter(Boolean);

  const moves = (start: string, id: number | string, actions: string) =>
    [...actions].flatMap((action) => [0, 1, 2, 3, 4].map((aspect) => `${start}${id}_${action}/${aspect}`));
  const animations = [
    ...heroes.flatMap(({ displayID }) => moves('role/r', String(displayID).split(',')[0], 'sram')),
    ...existing(monsters.map(({ displayID }) => displayID)).flatMap((id) => moves('monster/m', id, 'sra')),
    ...effects.map((id) => `effect/e${id}${id === 303 ? 'E' : 'A'}`),
    ...`${SCREEN} ${MORE_SCREEN}`.split(' ').map((name) => `ue/${name}`),
  ];
  const maps = existing(copies.map(({ displayID }) => displayID));
  const land = new RegExp(`^map/(?:${maps.join('|')})\\D`);
  const ground = ownerOf('map/100.json')!
    .paths()
    .filter((path) => land.test(path));
  return [
    'ui_index/index_bg.jpg',
    ...SPEAKERS,
    ...heroes.flatMap(({ id }) =>
      ['head_', 'avatar_s', 'avatar_'].map((size) => `ui_hero/r_${size}${id}.png`),
    ),
    ...existing(monsters.map(({ displayID }) => displayID)).map(headOf),
    ...animations.flatMap((name) => [`${name}.atlas`, `${name}.webp`]),
    ...ground,
  ];
}

const studio = new Studio();
const files = firstFiles();
const left = [...files];
let bytes = 0;

async function drawNext(): Promise<void> {
  for (let path = left.shift(); path; path = left.shift()) {
    const file = await studio.draw(path, () => true);
    const target = FINISHED + path;
    await mkdir(dirname(target), { recursive: true });
    await writeFile(target, file);
    bytes += file.length;
  }
}
await Promise.all(Array.from({ length: 8 }, drawNext));

const wanted = new Set(files);
for (const entry of await readdir(FINISHED, { recursive: true, withFileTypes: true })) {
  const path = relative(FINISHED, join(entry.parentPath, entry.name));
  const isOld = entry.isFile() && !wanted.has(path) && !RECORDED.test(path);
  if (isOld) await rm(FINISHED + path);
}
console.log(`${files.length} files, ${(bytes / 1e6).toFixed(1)} MB`);
