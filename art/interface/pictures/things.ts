import { DENSITY } from '../../kind';
import { anvil } from '../../things/anvil';
import { banner } from '../../things/banner';
import { battery } from '../../things/battery';
import { type ChestName, chest } from '../../things/chest';
import { chevrons } from '../../things/chevrons';
import { coins } from '../../things/coins';
import { CUPS, cup } from '../../things/cup';
import { gateFrame, gateLeaf, gateView } from '../../things/gate';
import { heart } from '../../things/heart';
import { laurels } from '../../things/laurels';
import { pillar } from '../../things/pillar';
import { present, type WrappingName } from '../../things/present';
import { SEA_LIFE } from '../../things/sealife';
import { fitted, seen, type Sight, type Thing } from '../../things/thing';
import { wardrobe } from '../../things/wardrobe';
import { type Family, fromTable, single, type Size } from '../family';
import { crescent, star } from '../ornaments';
import { forgeLight } from '../stages';
import { MATERIALS, type MaterialName } from '../palette';
import { circle, clipped, ellipse, path, radial, rect, shaded, slope, stop } from '../svg';
import { image } from './actors';
import { framed } from './cards';
import { landscape, type SkyName } from './scenery';

/** Fills a picture of this size, at x and y. */
export const drawn = (thing: Thing, width: number, height: number, sight?: Sight, x = 0, y = 0): string =>
  image(fitted(thing, Math.round(width * DENSITY), Math.round(height * DENSITY), sight), x, y);

const CHESTS: Record<string, ChestName> = {
  0: 'leather',
  1: 'steel',
  2: 'azure',
  3: 'violet',
  4: 'gold',
  5: 'ember',
  6: 'ruby',
};

const CENTRED = { centred: true };
/** Fish are seen from their side. */
export const IN_WATER = { turn: -16, pitch: 12, centred: true };

/** Light rises from an open one. */
const box = (name: ChestName, size: number, open = false): string =>
  (open
    ? circle(size / 2, size * 0.46, size * 0.5, radial([stop(0, '#fff3cf', 0.8), stop(1, '#ffb547', 0)]))
    : '') + drawn((mesh) => chest(mesh, name, open), size, size, CENTRED);

/** Two pictures of each chest: waiting and emptied. */
const pair = (closed: string, open: string, size: number, table: Record<string, ChestName>): Family[] => [
  fromTable(closed, [size, size], table, (name) => box(name, size)),
  fromTable(open, [size, size], table, (name) => box(name, size, true)),
];

const onePair = (closed: string, open: string, size: number, name: ChestName): Family[] => [
  single(closed, [size, size], () => box(name, size)),
  single(open, [size, size], () => box(name, size, true)),
];

const RICHES: Record<string, ChestName> = {
  bronze_box: 'leather',
  silver_box: 'steel',
  gold_box: 'gold',
  dimond_box: 'azure',
};

const HALIDOM_BOXES: Record<string, [SkyName, ChestName]> = {
  0: ['azure', 'leather'],
  1: ['violet', 'steel'],
  2: ['gold', 'gold'],
  3: ['rose', 'ruby'],
  4: ['leaf', 'violet'],
  5: ['ember', 'ember'],
};

const shadow = (x: number, y: number, breadth: number) =>
  ellipse(x, y, breadth, breadth * 0.2, '#0d0628', 'opacity=".45"');

/** From above, as everything on a map. */
const fromAbove = { turn: -24, pitch: 24 };

const warPillar = (width: number, height: number) =>
  shadow(width / 2, height - 16, width * 0.5) + drawn(pillar, width, height - 4, fromAbove);

// ---- the maze

/** Doors and the gems of their frames. */
const DOORS = ['#3d8be0', '#e8742a', '#8d52d8', '#efb53a'];
const DOOR: Size = [150, 220];

const gate = (thing: Thing): string =>
  image(seen(thing, gateView(DOOR[0] * DENSITY, DOOR[1] * DENSITY)), 0, 0);

/** What lies behind a door: light on steps that lead up. */
const way = (width: number, height: number) => {
  const [x, foot] = [width / 2, height * 0.965];
  const step = (i: number) => {
    const half = 54 - i * 6;
    const y = foot - 14 * (i + 1) + i * i;
    return rect(x - half, y, half * 2, 15, 0, shaded(['#fff0c2', '#c98a4a']), `opacity="${1 - i * 0.12}"`);
  };
  return (
    rect(x - 54, 34, 108, foot - 34, 0, radial(['#ffffff', '#ffe6a0', '#e08a4a'], 0.5, 0.42, 0.62)) +
    [4, 3, 2, 1, 0].map(step).join('')
  );
};

/** Stones of a wall in rows, every other one shifted by half a stone. */
const wall = (width: number, height: number): string => {
  const [long, high] = [84, 46];
  let joints = '';
  for (let row = 0; row * high < height; row++) {
    joints += `M0 ${row * high}H${width}`;
    for (let x = row % 2 ? long / 2 : 0; x < width; x += long) joints += `M${x} ${row * high}v${high}`;
  }
  return path(joints, 'none', 'stroke="#221a4a" stroke-width="2"');
};

/** Where the wall of the maze's hall ends. */
const GROUND = 396;

/** Flagstones that lead from the wall to whoever enters, with the moon laid into them. */
function floor(width: number, height: number): string {
  const [middle, deep] = [width / 2, height - GROUND];
  const seams = Array.from({ length: 17 }, (_, i) => {
    const x = (i - 8) * 46;
    return `M${middle + x} ${GROUND}L${middle + x * 4.2} ${height}`;
  });
  const rows = [0.025, 0.066, 0.126, 0.212, 0.332, 0.5, 0.73].map(
    (part) => `M0 ${GROUND + deep * part}H${width}`,
  );
  const brass = (radius: number, thick: number): string =>
    circle(0, 0, radius, 'none', `stroke="#d9a85c" stroke-width="${thick}"`);
  const moon =
    circle(0, 0, 196, '#241a50') +
    brass(190, 7) +
    brass(164, 2.5) +
    crescent(-6, 0, 118, shaded(['#ffe7ae', '#c98a45'])) +
    star(64, 0, 40, '#ffe7ae');
  return (
    rect(0, GROUND, width, deep, 0, shaded(['#6f63ac', stop(0.3, '#4b3f8a'), '#241a50'])) +
    path([...seams, ...rows].join(''), 'none', 'stroke="#2a2058" stroke-width="2"') +
    `<g transform="translate(${middle} ${GROUND + deep * 0.46}) scale(1 .42)" opacity=".8">${moon}</g>`
  );
}

/** Where the doors of the maze stand: a lit wall, and a wide floor before it. */
const hall = (width: number, height: number) => {
  const middle = width / 2;
  const fires = [46, width - 46];
  const glow = radial([stop(0, '#ffb45a', 0.55), stop(1, '#ff8a3d', 0)]);
  return clipped(
    `<rect width="${width}" height="${height}" rx="14"/>`,
    rect(0, 0, width, GROUND, 0, shaded(['#1c1440', '#3b3076', '#54479a'])) +
      wall(width, GROUND) +
      rect(
        0,
        0,
        width,
        GROUND * 0.5,
        0,
        slope([stop(0, '#140e30', 0.9), stop(1, '#140e30', 0)], 0, 0, 0, GROUND * 0.5),
      ) +
      floor(width, height) +
      fires.map((x) => circle(x, GROUND - 112, 150, glow) + ellipse(x, GROUND + 34, 150, 46, glow)).join('') +
      rect(0, GROUND - 2, width, 4, 0, '#221a4a') +
      fires
        .map(
          (x) =>
            shadow(x, GROUND + 16, 36) +
            drawn(pillar, 70, 140, { turn: x < middle ? -24 : 24, pitch: 12 }, x - 35, GROUND - 116),
        )
        .join('') +
      ellipse(middle, GROUND + 15, 232, 13, '#0d0628', 'opacity=".5"'),
  );
};

// ---- what was caught

/** A catch is shown by the number of its item, a kind of fish by its own. */
const FIRST_FISH = 680;

const catches: Record<string, Thing> = {
  ...Object.fromEntries(
    SEA_LIFE.flatMap((fish, i) => [
      [i + 1, fish],
      [FIRST_FISH + i, fish],
    ]),
  ),
  100304: (mesh) => chest(mesh, 'leather'),
  100305: (mesh) => chest(mesh, 'gold'),
};

/** Gifts of a guild, and the chest that lies behind the last one. */
const GUILD_GIFTS: Record<string, Thing> = {
  ...Object.fromEntries(
    (['leaf', 'azure', 'violet', 'gold'] satisfies WrappingName[]).map((name, i) => [
      i + 1,
      (mesh: Parameters<Thing>[0]) => present(mesh, name),
    ]),
  ),
  5: (mesh) => chest(mesh, 'ember'),
};

/** What is earned while the player is busy elsewhere. */
const EARNINGS: Record<string, Thing> = { battery, exp: chevrons, gold: coins };

const bond = (isFull: boolean) => (width: number, height: number) =>
  drawn((mesh) => heart(mesh, isFull), width, height, { turn: 0, pitch: 0, centred: true });

/** What the grades of achievements are made of. */
const GRADES: readonly MaterialName[] = [
  'sand',
  'steel',
  'leaf',
  'aqua',
  'azure',
  'violet',
  'ruby',
  'gold',
  'ember',
  'leather',
  'ivory',
  'moon',
];

/** Large things, drawn by the hand that draws the figures. */
export const THINGS: readonly Family[] = [
  ...pair('ui_right/re_box_cl*.png', 'ui_right/re_box_op*.png', 76, CHESTS),
  ...pair('ui_right/we_box_cl*.png', 'ui_right/we_box_op*.png', 76, CHESTS),
  ...onePair('ui_left/co_re_box1.png', 'ui_left/co_re_box2.png', 84, 'gold'),
  ...onePair('ui_left/hj_box1.png', 'ui_left/hj_box2.png', 84, 'violet'),
  ...Object.entries(RICHES).flatMap(([name, material]) =>
    onePair(`ui_activity/${name}.png`, `ui_activity/${name}_open.png`, 80, material),
  ),
  single('ui_activity/bond_chest.png', [200, 200], (size) => box('azure', size)),
  single(
    'ui_activity/royal_chest.png',
    [236, 196],
    (w, h) => shadow(w / 2, h - 16, 104) + drawn((mesh) => chest(mesh, 'ruby', true), w, h - 6),
  ),
  fromTable('ui_left/ha_box*.png', [260, 280], HALIDOM_BOXES, ([sky, name], w, h) =>
    framed(
      w,
      h,
      landscape(w, h, sky, 0.24) +
        shadow(132, 216, 80) +
        drawn((mesh) => chest(mesh, name), 172, 172, {}, 46, 52),
    ),
  ),
  single('ui_comm2/anvil.png', [380, 340], () =>
    forgeLight(drawn(anvil, 250, 150, { turn: -20, pitch: 14 }, 62, 150)),
  ),
  single(
    'ui_activity/wardrobe.png',
    [260, 374],
    (w, h) =>
      ellipse(130, 362, 112, 12, '#0d0628', 'opacity=".45"') +
      drawn(wardrobe, w, h - 6, { turn: 0, pitch: 7 }),
  ),
  fromTable('ui_guild/gu_gi_*.png', [110, 110], GUILD_GIFTS, (gift, w, h) => drawn(gift, w, h, CENTRED)),
  fromTable('ui_right/ac_ti*.png', [120, 120], Object.fromEntries(GRADES.entries()), (material, w, h) => {
    const [, leaf, shade] = MATERIALS[material];
    return drawn((mesh) => laurels(mesh, leaf, shade), w, h, { turn: 0, pitch: 4, centred: true });
  }),
  fromTable('ui_grow/cafe_*.png', [116, 124], EARNINGS, (gain, w, h) =>
    drawn(gain, w, h, { turn: -18, pitch: 12, centred: true }),
  ),
  single('ui_partner/pledge.png', [96, 96], bond(true)),
  single('ui_partner/pledge_empty.png', [96, 96], bond(false)),
  single('ui_guild/gu_flag.png', [220, 244], (w, h) => drawn(banner, w, h, { turn: -12, pitch: 8 })),
  single('ui_fight/war_pillar.png', [110, 190], warPillar),
  single('ui_limit/maze_hall.png', [604, 861], hall),
  single('ui_limit/maze_way.png', DOOR, way),
  ...DOORS.flatMap((color, i) => [
    single(`ui_limit/do_in${i + 1}.png`, DOOR, () => gate((mesh) => gateLeaf(mesh, color))),
    single(`ui_limit/do_out${i + 1}.png`, DOOR, () => gate((mesh) => gateFrame(mesh, color))),
  ]),
  fromTable('ui_fish/fish_*.png', [200, 200], catches, (fish, w, h) => drawn(fish, w, h, IN_WATER)),
  fromTable('ui_grow/co_cup_*.png', [192, 192], CUPS, (look, w, h) =>
    drawn((mesh) => cup(mesh, look), w, h, { turn: 0, pitch: 14 }),
  ),
].map((family) => ({ ...family, slow: true }));
