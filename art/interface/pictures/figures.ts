import {
  BOSSES,
  clothesOf,
  demonClothesOf,
  DEMONS,
  HEROES,
  jobOf,
  MONSTERS,
  PEOPLE,
  PETS,
  wearerOf,
} from '../../cast';
import { fairyOf } from '../../figure/fairies';
import type { Look } from '../../figure/looks';
import { headshot } from '../../figure/portraits';
import type { Pose } from '../../figure/pose';
import { CLOTHES, lookOf, personOf } from '../../figure/wardrobe';
import { DENSITY } from '../../kind';
import { creatureOf, PROPS } from '../../monsters';
import type { Frame } from '../../toon/frame';
import { cafe } from '../cafe';
import { city } from '../city';
import { duskSky, embers, hilltop } from '../landscape';
import { type Family, fromTable, pick, single, type Size } from '../family';
import { badgeWith } from '../hud';
import { star } from '../ornaments';
import { tone } from '../palette';
import { circle, clipped, ellipse, group, radial, rect, shaded, slope, stop, stroke, text } from '../svg';
import { bodyOf, creature, figure, image, type Stance } from './actors';
import { framed } from './cards';
import { landscape, SKIES, type SkyName } from './scenery';
import type { Actor } from './staging';
import { word } from './words';

const JOB_SKIES: Record<number, SkyName> = { 1: 'rose', 2: 'violet', 3: 'gold', 4: 'azure' };

/**
 * The clothes that a path asks for: by hero or by display id. Players may have the number of any hero; others
 * get somebody, of their job where it can be told.
 */
function clothesFor(word: string): number {
  const id = Number(/\d+/.exec(word)?.[0]);
  if (CLOTHES.includes(id)) return id;
  if (HEROES.some((hero) => hero.id === id)) return clothesOf(id);
  const sameJob = HEROES.filter((hero) => jobOf(hero.id) === Math.floor(id / 100));
  return clothesOf(pick(sameJob.length ? sameJob : HEROES, word).id);
}

const lookFor = (word: string): Look => lookOf(clothesFor(word));

const backdrop = (sky: SkyName, size: number) => {
  const [light, middle, dark] = SKIES[sky];
  return (
    rect(0, 0, size, size, 0, shaded(['#fff0d8', light, middle])) +
    rect(0, 0, size, size, 0, dark, 'opacity=".12"')
  );
};

/** Deep enough for pale monsters, light enough for dark ones. */
const lair = (sky: SkyName, size: number) => {
  const [light, middle] = SKIES[sky];
  return rect(0, 0, size, size, 0, radial([light, middle], 0.5, 0.45, 0.7));
};

const head = (look: Look, sky: SkyName, size: number) =>
  backdrop(sky, size) + image(headshot(look, size * DENSITY), 0, 0);

const CREATURE_SKIES: SkyName[] = ['azure', 'leaf', 'violet', 'lagoon', 'rose'];

function monsterHead(word: string, size: number): string {
  const id = Number(word) || 0;
  const creature = creatureOf(id);
  const sky = BOSSES.some((boss) => boss.id === id)
    ? 'ember'
    : (CREATURE_SKIES[id % CREATURE_SKIES.length] ?? 'azure');
  return creature
    ? lair(sky, size) + image(bodyOf(creature, size * DENSITY, true), 0, 0)
    : head(personOf(id), sky, size);
}

const heroIds = HEROES.map(({ id }) => String(id));

const portrait = (path: string, size: Size, unit: number, words = heroIds): Family => ({
  path,
  words,
  size,
  slow: true,
  anyWord: true,
  draw: (word, width, height) => figure(lookFor(word), width / 2, height * 0.95, { unit, room: width }),
});

/** The name of the game in burning letters, 620 wide at full size. */
function logo(x: number, y: number, scale: number): string {
  const fire = slope(
    [stop(0, '#ffffff'), stop(0.35, '#fff0b8'), stop(0.62, '#ffc04d'), stop(1, '#f0652e')],
    0,
    -58,
    0,
    16,
  );
  const letters = (fill: string, rim = 0) =>
    text(0, -32.7, 'Ardelune', {
      size: 92,
      face: 'logo',
      align: 'middle',
      spacing: 1,
      fill,
      outline: rim ? fill : undefined,
      outlineWidth: rim,
    });
  const flourish = 'M-250 46 C-160 30 -70 44 -22 40 M250 46 C160 30 70 44 22 40';
  return group(
    x,
    y,
    scale,
    `<g opacity=".65">${group(0, 7, 1, letters('#1b0a33', 26))}</g>` +
      letters('#3a1240', 20) +
      letters('#c9682c', 9) +
      letters(fire) +
      stroke(flourish, '#3a1240', 10) +
      stroke(flourish, tone.b300, 4) +
      star(0, 40, 20, '#3a1240') +
      star(0, 40, 14, '#fff0c2'),
  );
}

/**
 * A shallow arc, back row first. Tall phones cut off a tenth of the picture at each side; below 904 stands what
 * the player taps.
 */
const PARTY: [hero: number, x: number, y: number, Stance][] = [
  [3, 124, 846, { unit: 92, turn: 24 }],
  [4, 500, 846, { unit: 90, turn: 26, pose: { weapon: [-96, 84, 0] }, mirrored: true }],
  [2, 232, 878, { unit: 108, turn: 12, pose: { weapon: [-92, 82, 0] }, mirrored: true }],
  [1, 391, 889, { unit: 114, turn: 14, pose: { weapon: [-100, 80, 70] } }],
];

const startScene = () =>
  duskSky() +
  hilltop() +
  PARTY.map(([hero, x, y, stance]) => figure(lookOf(clothesOf(hero)), x, y, stance)).join('') +
  embers(34, 77) +
  logo(320, 286, 0.8);

/** People who talk to the player, down to their waist. There is no room for wings. */
const speaker = (id: number, size: Size, mirrored = false): Omit<Family, 'path' | 'words'> => ({
  size,
  slow: true,
  draw: (_, width, height) =>
    figure({ ...personOf(id), wings: undefined }, width / 2, height * 1.46, {
      unit: height * 0.62,
      turn: 14,
      mirrored,
    }),
});

/** Her staff stands on the ground: she leans on it. */
const LEANING: Partial<Pose> = { rightHand: [-0.6, -0.44, 0.2], weapon: [-76, 70, 90] };

/** Her face stays above the story's box and the guide's bubble. */
const mageScene = (width: number, height: number, pose: Partial<Pose>): string =>
  landscape(width, height, 'rose', 0.5) +
  circle(320, 460, 300, radial([stop(0, '#fff3cf', 0.5), stop(1, '#fff3cf', 0)])) +
  figure(lookFor('2'), 344, 830, { unit: 250, turn: 8, pose: { ...LEANING, ...pose } });

const slowly = (family: Family): Family => ({ ...family, slow: true });

/** The partners whom the feeding packs hold, by the numbers of their pictures. */
const OFFERED: Record<string, readonly number[]> = { 115: [201], 214: [202], 305: [301, 302], 407: [401] };

const company = (heroes: readonly number[], width: number, height: number): string =>
  heroes
    .map((hero, place) =>
      figure(lookOf(clothesOf(hero)), width / 2 + (place - (heroes.length - 1) / 2) * 170, height * 0.95, {
        unit: heroes.length > 1 ? 140 : 190,
      }),
    )
    .join('');

const MAID = 803;
const GREETING: Partial<Pose> = { rightHand: [-0.5, 0.02, 0.2], leftHand: [0.22, -0.34, 0.24], headRoll: 4 };
const GODDESS = 805;

/** She speaks to newcomers as soon as this picture is gone. */
const welcome = (width: number): string =>
  city() +
  circle(width / 2, 560, 220, radial([stop(0, '#fff3cf', 0.45), stop(1, '#fff3cf', 0)])) +
  figure(personOf(MAID), width / 2, 842, { unit: 186, turn: -8, pose: GREETING }) +
  group(0, 28, 1, word(width, 80, '欢迎来到余烬城', 'gold', 58));

const POSTER = { ground: 238, unit: 86 };

/** On a poster, a hero or a person looks at its middle. */
const actor =
  (look: Look, x: number): Actor =>
  () =>
    figure(look, x, POSTER.ground, { unit: POSTER.unit, mirrored: x > 260 });

const walker =
  (id: number, x: number, side: number, flies = 0): Actor =>
  () =>
    creature(id, x, POSTER.ground + 2, side, flies);

const firstOf = (family: string): number => MONSTERS.find((one) => one.family === family)!.id;

/** Who meets whom in the chapters of the story. */
const POSTERS: Record<string, readonly [sky: SkyName, cast: readonly Actor[], moon?: number]> = {
  0: ['ember', [actor(lookFor('102'), 105), actor(lookFor('302'), 220), walker(703, 400, 150)]],
  1: ['lagoon', [walker(576, 260, 230), ...[50, 120, 400, 470].map((x) => walker(firstOf('slime'), x, 76))]],
  2: ['azure', [actor(lookFor('103'), 95), actor(lookFor('203'), 210), walker(710, 400, 160)]],
  3: [
    'violet',
    [walker(firstOf('imp'), 80, 140), walker(firstOf('bat'), 440, 140, 72), actor(personOf(GODDESS), 260)],
    0.84,
  ],
  4: ['rose', DEMONS.map((id, i) => actor(lookOf(demonClothesOf(id)), 94 + i * 112))],
};

/** Whom each chapter of the guild's dungeon is named after, and how much room he takes. */
const LORDS: Record<string, readonly [lord: number, sky: SkyName, width: number]> = {
  0: [505, 'leaf', 184],
  1: [569, 'azure', 184],
  2: [510, 'violet', 192],
  3: [555, 'ember', 236],
  4: [528, 'rose', 236],
};

/** Who sleeps at the end of the guild's dungeon. */
const GUILD_BOSS = LORDS[4][0];

/** He stands on a dark foot that bears his chapter's name. */
const lordCard = ([lord, sky, breadth]: (typeof LORDS)[string], width: number, height: number): string =>
  framed(
    width,
    height,
    landscape(width, height, sky, 0.8) +
      ellipse(width / 2, height - 92, 74, 12, '#0d0628', 'opacity=".45"') +
      image(
        bodyOf(creatureOf(lord)!, breadth * DENSITY),
        (width - breadth) / 2,
        height - 100 + (breadth - 184) * 0.36 - breadth * 0.9,
      ) +
      rect(0, height - 84, width, 84, 0, '#0d0820', 'opacity=".72"'),
  );

const FAIRY_SKIES: Record<string, SkyName> = {
  11: 'gold',
  12: 'violet',
  13: 'leaf',
  14: 'azure',
  15: 'ember',
  16: 'night',
};

/** A head on no ground of its own, where cut hair would show. */
const freeHead = (look: Look, width: number, height = width): Frame =>
  headshot(look, width * DENSITY, height * DENSITY, { zoom: look.hairStyle === 'twin' ? 0.84 : 1 });

const fairyCard = (sky: SkyName, width: number, height: number, id: string): string =>
  framed(
    width,
    height,
    landscape(width, height, sky, 0.76) + image(freeHead(fairyOf(Number(id)), 124, 84), -8, 2),
  );

const STRANGERS = [...MONSTERS, ...BOSSES, ...PETS, ...PEOPLE]
  .map(({ id }) => id)
  .concat([...PROPS.keys()])
  .map((id) => String(id).padStart(5, '0'));

export const FIGURES: readonly Family[] = [
  {
    path: 'ui_hero/r_head_*.png',
    // Rivals of the guided fight show what they wear.
    words: [...heroIds, ...DEMONS.map((id) => String(demonClothesOf(id)))],
    size: [100, 100],
    slow: true,
    anyWord: true,
    draw: (word, size) => head(lookFor(word), JOB_SKIES[jobOf(wearerOf(clothesFor(word)))], size),
  },
  {
    path: 'ui_monster/head_*.png',
    words: STRANGERS,
    size: [100, 100],
    slow: true,
    anyWord: true,
    draw: monsterHead,
  },
  {
    path: 'ui_item/item_1000*.png',
    words: heroIds.filter((id) => id.length === 3),
    size: [80, 80],
    slow: true,
    draw: (word, size) => image(freeHead(lookFor(word), size), 0, 0),
  },
  {
    path: 'ui_item/item_0007*.png',
    words: PETS.map(({ id }) => String(id).slice(1)),
    size: [80, 80],
    slow: true,
    draw: (word, size) => image(bodyOf(creatureOf(700 + Number(word))!, size * DENSITY), 0, 0),
  },
  slowly(
    fromTable('ui_bg/sfBanner_*.jpg', [520, 260], POSTERS, ([sky, cast, moon = 0.62], width, height) =>
      framed(
        width,
        height,
        landscape(width, height, sky, moon) + cast.map((one) => one(width, height)).join(''),
      ),
    ),
  ),
  slowly(fromTable('ui_guild/gu_copy_*.png', [240, 270], LORDS, lordCard)),
  slowly(
    single('ui_guild/gu_boss.png', [110, 110], (size) =>
      image(bodyOf(creatureOf(GUILD_BOSS)!, size * DENSITY), 0, 0),
    ),
  ),
  slowly(fromTable('ui_grow/fa_ico_*.png', [180, 88], FAIRY_SKIES, fairyCard)),
  portrait('ui_hero/r_avatar_s*.png', [120, 200], 60),
  portrait('ui_hero/r_avatar_*.png', [400, 460], 168),
  portrait('ui_role/r_avatar_s*.png', [120, 200], 60, ['304']),
  {
    path: 'ui_hero/sta_r*.png',
    words: heroIds,
    size: [200, 270],
    slow: true,
    draw: (word, width, height) => figure(lookFor(word), width / 2, height * 0.95, { unit: 96, stone: true }),
  },
  ...['index_bg', 'index_bg1', 'index_bg5'].map((name) =>
    slowly(single(`ui_index/${name}.jpg`, [640, 1136], startScene)),
  ),
  slowly(
    single(
      'ui_bg/alice_sleep.jpg',
      [640, 1136],
      (width, height) =>
        mageScene(width, height, { lid: 1, headRoll: 11 }) +
        text(490, 330, 'Z z z', { size: 54, align: 'middle', outline: '#3a1240', outlineWidth: 8 }),
    ),
  ),
  slowly(single('ui_bg/alice_awake.jpg', [640, 1136], (width, height) => mageScene(width, height, {}))),
  // She looks out of it both while she waits to be fetched and when she has come along.
  slowly(
    single('ui_left/al_sleep.png', [92, 92], () =>
      badgeWith(
        80,
        clipped(circle(46, 40, 35.5, '#fff'), image(headshot(lookFor('2'), 72 * DENSITY), 10, -4)),
        '露薇',
        {
          face: ['#fff0c2', '#f0a35e'],
        },
      ),
    ),
  ),
  slowly(
    single('ui_bg/maid_cafe.png', [608, 400], (width, height) => {
      const room = `<rect width="${width}" height="${height}" rx="16"/>`;
      const maid = figure(personOf(MAID), 452, 380, { unit: 152, turn: -14, pose: GREETING });
      return (
        clipped(room, cafe() + maid) +
        rect(1.5, 1.5, width - 3, height - 3, 14.5, 'none', `stroke="${tone.n600}" stroke-width="3"`)
      );
    }),
  ),
  slowly(single('ui_bg/welcome.jpg', [550, 984], welcome)),
  { path: 'ui_comm2/npc_ta1.png', words: [''], ...speaker(MAID, [260, 300]) },
  { path: 'ui_comm2/npc_ta2.png', words: [''], ...speaker(GODDESS, [260, 300]) },
  { path: 'ui_comm2/npc_ta3.png', words: [''], ...speaker(MAID, [260, 300]) },
  { path: 'ui_comm2/npc_ta4.png', words: [''], ...speaker(GODDESS, [260, 300], true) },
  { path: 'ui_comm2/npc_ta5.png', words: [''], ...speaker(MAID, [150, 170]) },
  slowly(fromTable('ui_bg/activity_roleBg_*.png', [420, 520], OFFERED, company)),
  slowly(
    single('ui_bg/mowang2_bg.png', [420, 520], (width, height) =>
      figure(personOf(GODDESS), width / 2, height * 0.95, { unit: 136, room: width }),
    ),
  ),
];
