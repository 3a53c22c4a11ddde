/*
 * Draws the wide cards of list rows and the tiles of the guild page. Each table maps a part of a
 * file name to a scene: a sky, a place with the position of its people, and then the figures and
 * things to put there. A scene goes through staged, which gets the size and the foot, and the
 * result goes through framed; rowCard does this for rows and guildTile for tiles. Dungeon cards
 * add a title or a dark strip, depending on their type. At the end the tables become one list of
 * families, which is all that leaves the module.
 */
import { OFFERED } from '../../offered';
import { anvil } from '../../things/anvil';
import { banner } from '../../things/banner';
import { coins } from '../../things/coins';
import { crystals } from '../../things/crystals';
import { dewdrop } from '../../things/dewdrop';
import { diamond } from '../../things/diamond';
import { ingots } from '../../things/ingots';
import { luckyTickets } from '../../things/luckyTickets';
import { luckyWheel } from '../../things/luckyWheel';
import { piggyBank } from '../../things/piggyBank';
import { pillar } from '../../things/pillar';
import { sack } from '../../things/sack';
import { spellBook } from '../../things/spellBook';
import { sweet } from '../../things/sweet';
import { target } from '../../things/target';
import { teacup } from '../../things/teacup';
import { type Family, fromTable, single } from '../family';
import { rect, shaded, slope, stop, text } from '../svg';
import {
  beast,
  coffer,
  fairy,
  gift,
  hero,
  person,
  prize,
  sheet,
  sign,
  type Scene,
  staged,
  thing,
} from './staging';
import { framed } from './cards';

/** The breadth of the lower edge. */
const FRAME = 5;

/**
 * A row that leads somewhere: who is met there stands at the left, and the right half is calm for the texts.
 * `over` covers the foot.
 */
const rowCard = (scene: Scene, width: number, height: number, foot = 0, over = '') => {
  // The shade starts at 24% of the width and is full at 46%: on a card 580 wide it grows from 139
  // to 267 and then stays at 0.62 up to the right edge. Figures whose place is well below the
  // first number keep their full colours, so a scene for a row should have its people at the left.
  // Moving either number changes how much room the texts have.
  const calm = slope([stop(0, '#0d0820', 0), stop(1, '#0d0820', 0.62)], width * 0.24, 0, width * 0.46, 0);
  // The shade is handed to staged together with the scene instead of being added afterwards like
  // `over`. FRAME is added here for every row, so callers give a foot without the lower edge: the
  // default 0 becomes 5, and the 42 of an abyss becomes 47.
  const picture = staged(width, height, scene, rect(0, 0, width, height, 0, calm), foot + FRAME);
  // What is in `over` comes after the whole picture and so covers people as well as ground. It is
  // joined before framing, so it passes through framed together with the scene.
  return framed(width, height, picture + over);
};

/** Growth pages by kind. */
const GROWTH: Record<string, Scene> = {
  0: ['ember', ['hall', 96], person(808, 84), prize(5, 174, 0.5)],
  1: ['night', ['clouds', 116, 'half'], fairy(16, 112)],
  2: ['leaf', ['meadow', 110, 'rising'], beast(709, 52, 0.56), beast(707, 176, 0.62), beast(703, 114, 0.82)],
  3: [
    'gold',
    ['peaks', 116, 'sickle'],
    hero(3, 60, 0.74),
    hero(4, 172, 0.74, { mirrored: true }),
    hero(1, 116, 0.85),
  ],
  4: [
    'lagoon',
    ['wood', 116, 'afterglow'],
    fairy(3104, 66, 0.79),
    fairy(2105, 152, 0.88, { mirrored: true }),
  ],
  5: ['rose', ['castle', 120, 'aurora'], person(803, 124, 1, { mirrored: true }), thing(teacup, 52, 0.4)],
  6: ['azure', ['castle', 110, 'bowl'], hero(102, 74), hero(302, 160, 1, { mirrored: true })],
  7: ['violet', ['hall', 90], hero(2, 90), thing(spellBook, 176, 0.44)],
};

/** Dungeons by type: who waits there. */
const DUNGEONS: Record<string, Scene> = {
  0: ['azure', ['castle', 110, 'half'], hero(1, 106)],
  1: ['gold', ['torchCave', 90], beast(564, 90, 0.91), thing(coins, 166, 0.4)],
  2: ['ember', ['volcano', 96, 'rising'], hero(402, 92), thing(anvil, 166, 0.38)],
  3: ['lagoon', ['meadow', 104, 'sickle'], beast(576, 106, 0.9), beast(101, 28, 0.3), beast(101, 178, 0.3)],
  4: ['ember', ['hall', 100], person(808, 102)],
  5: ['rose', ['wood', 104, 'afterglow'], hero(101, 62, 0.79), hero(103, 146, 0.79, { mirrored: true })],
  6: ['gold', ['hall', 104], person(806, 104)],
  7: ['gold', ['crystalCave', 90], beast(510, 96, 0.94)],
  8: ['azure', ['peaks', 104, 'full'], person(809, 104)],
  9: ['ember', ['castle', 104, 'aurora'], person(807, 104)],
  10: ['ember', ['volcano', 100, 'bowl'], beast(528, 100, 1.18)],
  11: ['violet', ['peaks', 100, 'waning'], beast(546, 100, 1.14)],
  12: ['lagoon', ['wood', 100, 'meteors'], beast(582, 84, 0.91), thing(dewdrop, 162, 0.41)],
  13: ['ember', ['volcano', 100, 'smallFull'], beast(437, 84, 0.91), thing(ingots, 166, 0.5)],
  14: ['violet', ['lavaCave', 100], beast(533, 84, 0.91), thing(crystals, 162, 0.41)],
  15: ['azure', ['hall', 100], beast(434, 82, 0.91), sign('feather', 'gold', 160, 86, 48)],
  16: ['rose', ['clouds', 100, 'bowl'], beast(547, 84, 0.91), thing(sweet, 166, 0.49)],
  17: ['leaf', ['wood', 100, 'crescent'], beast(430, 100, 0.91)],
  18: ['night', ['lavaCave', 100], beast(572, 100)],
  19: ['gold', ['clouds', 100, 'half'], beast(605, 100, 1.14)],
  20: ['azure', ['peaks', 100, 'rising'], beast(552, 100, 0.95)],
  21: ['rose', ['wood', 100, 'sickle'], beast(505, 100)],
  22: [
    'rose',
    ['peaks', 100, 'afterglow'],
    person(807, 56, 0.82),
    person(804, 132, 0.79, { mirrored: true }),
  ],
  23: ['lagoon', ['lake', 104, 'full'], person(805, 104)],
  24: ['violet', ['volcano', 100, 'aurora'], beast(506, 100, 0.93)],
  25: ['lagoon', ['hall', 96], hero(303, 94)],
  26: ['azure', ['lake', 104, 'bowl'], beast(445, 100, 0.91)],
  27: ['leaf', ['castle', 104, 'meteors'], hero(304, 62, 0.79), hero(401, 146, 0.79, { mirrored: true })],
  28: ['night', ['clouds', 100, 'waning'], beast(579, 100, 1.14)],
  29: ['ember', ['crystalCave', 100], beast(601, 100)],
};

/** Plays with opening times are named by their pictures; the cards of all others have a title of their own. */
const PLAYS: Record<string, string> = {
  10: '世界BOSS',
  22: '遗迹争夺战',
  23: '女神降临',
  25: '无尽迷宫',
  26: '钓鱼大赛',
  29: '无尽深渊',
};

/** Small dungeons are named below their guards. */
const NAMED_BELOW = new Set(['12', '13', '14', '15', '16', '17']);
/**
 * Height of the dark strip that carries the name. The card asks for a foot of NAME - 10, which is
 * 39 with the frame added, so the strip reaches 5 higher than the foot and overlaps whatever
 * stands there. Change the strip and the foot together, or the figures will float above it or sink
 * too far.
 */
const NAME = 44;

/**
 * The type is the key of the scene in DUNGEONS, as text; NAMED_BELOW holds texts too, so a number
 * would not be found in it. There are three outcomes: types 12 to 17 get the strip at the foot,
 * those in PLAYS get a title, and the others are a plain row. No type is in both sets at present,
 * but the two checks are independent, so one that was would get both.
 */
const dungeonCard = (scene: Scene, width: number, height: number, type: string): string => {
  // The shade runs sideways to 230, which is also the width of the strip it fills. The strip
  // therefore ends fully transparent and shows no edge at its right; a wider strip needs a longer
  // shade. Up to 70% of the way, at 161, it stays dark enough for the name to be read.
  const shade = slope(
    [stop(0, '#0d0820', 0.75), stop(0.7, '#0d0820', 0.6), stop(1, '#0d0820', 0)],
    0,
    0,
    230,
    0,
  );
  // The strip is handed in as `over`, while the title is added after the framed card and lies on
  // top of everything. A type that is missing from PLAYS gives undefined, which adds an empty
  // text. On a card of 580 by 160 the title starts at about 196 from the left and 43 from the top,
  // within the part that is growing darker for the texts.
  return (
    (NAMED_BELOW.has(type)
      ? rowCard(scene, width, height, NAME - 10, rect(0, height - NAME, 230, NAME, 0, shade))
      : rowCard(scene, width, height)) +
    (PLAYS[type]
      ? text(width * 0.338, height * 0.27, PLAYS[type], { size: 28, outline: '#1a0f30', outlineWidth: 6 })
      : '')
  );
};

/**
 * Foot for the cards of the abysses. It only tells rowCard how much to leave at the bottom: no
 * strip is passed along with it, so these cards contain no plate of their own.
 */
const PLATE = 42;

/** The lords of the abysses stand on the plate with its name. */
const ABYSS: Record<string, Scene> = {
  1: ['violet', ['peaks', 120, 'half'], beast(506, 128, 0.89)],
  2: ['ember', ['volcano', 128, 'rising'], beast(507, 134, 0.93)],
  3: ['azure', ['torchCave', 136], beast(579, 131, 1.1)],
  4: ['lagoon', ['wood', 124, 'sickle'], beast(432, 131, 0.94)],
  5: ['rose', ['castle', 130, 'afterglow'], beast(572, 131)],
  6: ['gold', ['volcano', 120, 'aurora'], beast(437, 131, 0.93)],
};

/** Rows of the activity pages, by the names that activities give their pictures. */
const ACTIVITIES: Record<string, Scene> = {
  mainAct: ['rose', ['feast', 110, 'half'], hero(202, 110, 1, { turn: 10 })],
  limitAct: ['ember', ['castle', 90, 'rising'], person(802, 88), sign('hourglass', 'gold', 176, 124, 72)],
  goddrop2: ['leaf', ['wood', 96, 'sickle'], beast(408, 96, 0.86), thing(sack, 180, 0.36)],
  firstRecharge: [
    'rose',
    ['clouds', 90, 'afterglow'],
    hero(OFFERED.firstRecharge, 92),
    gift('ruby', 186, 0.39),
  ],
  feeding: ['gold', ['meadow', 110, 'full'], beast(709, 108, 0.83)],
  lvGift: ['leaf', ['castle', 100, 'aurora'], hero(1, 92), sign('upgrade', 'leaf', 180, 100, 62)],
  dropRate: [
    'violet',
    ['peaks', 100, 'bowl'],
    beast(577, 98, 0.83),
    sign('falling-star', 'gold', 180, 54, 60),
  ],
  dayLimit: [
    'ember',
    ['feast', 120, 'meteors'],
    person(809, 130, 1, { mirrored: true }),
    sign('price-tag', 'gold', 44, 120, 60, -10),
  ],
  weekShop: ['leaf', ['lake', 90, 'waning'], person(806, 88), coffer('violet', 178, 0.44)],
  everyday: ['gold', ['torchCave', 96], beast(505, 90, 0.91), thing(coins, 174, 0.39)],
  turntable: ['violet', ['feast', 130, 'smallFull'], thing(luckyWheel, 162, 0.63), hero(303, 76)],
  rechargeGift: ['azure', ['crystalCave', 110], fairy(14, 110)],
  rebate: [
    'lagoon',
    ['castle', 120, 'crescent'],
    hero(203, 130, 1, { mirrored: true }),
    thing(diamond, 44, 0.37, 12),
  ],
  sevenTarget: ['rose', ['wood', 90, 'lateHalf'], thing(target, 170, 0.49), hero(3, 84)],
  lottery: ['leaf', ['feast', 100, 'half'], beast(708, 94, 0.84), thing(luckyTickets, 176, 0.44)],
  contract: [
    'azure',
    ['clouds', 112, 'rising'],
    fairy(12, 164, 0.72, { mirrored: true }),
    fairy(11, 66, 0.72),
  ],
  collect: ['violet', ['hall', 90], person(809, 92), sign('jigsaw-piece', 'aqua', 184, 114, 60, 10)],
  fitPlan: ['ember', ['peaks', 110, 'sickle'], person(808, 110)],
  pool: [
    'azure',
    ['lake', 120, 'afterglow'],
    hero(302, 130, 1, { mirrored: true }),
    thing(diamond, 46, 0.39, 12),
  ],
  carnival: ['rose', ['castle', 112, 'aurora'], hero(303, 62, 0.8), hero(202, 158, 0.8, { mirrored: true })],
  heroGift: ['gold', ['peaks', 110, 'full'], hero(OFFERED.packs[2], 110)],
  fund: ['leaf', ['castle', 96, 'bowl'], person(801, 88), thing(piggyBank, 176, 0.41)],
  abyssPass: ['night', ['lavaCave', 104], beast(572, 108)],
  goldPass: ['gold', ['clouds', 110, 'meteors'], person(805, 112)],
  weekCard: ['night', ['wood', 96, 'waning'], hero(3012, 88), sheet('card', 182, 0.38)],
  monthCard: [
    'gold',
    ['lake', 120, 'smallFull'],
    hero(401, 132, 1, { mirrored: true }),
    sheet('card', 46, 0.38),
  ],
  weekTask: [
    'lagoon',
    ['meadow', 96, 'crescent'],
    person(804, 88),
    sign('tied-scroll', 'sand', 182, 110, 62, 8),
  ],
  seckill: ['ember', ['volcano', 104, 'half'], beast(703, 92, 0.85), sign('stopwatch', 'gold', 182, 100, 64)],
  bank: [
    'azure',
    ['castle', 120, 'rising'],
    person(806, 130, 1, { mirrored: true }),
    coffer('gold', 46, 0.44),
  ],
  sevenLogin: ['lagoon', ['lake', 100, 'lateHalf'], beast(701, 96, 0.82), sheet('calendar', 186, 0.36)],
};

/** The bill of a recharge, by how much it asks for. */
const BILLS: Record<string, Scene> = {
  1: ['leaf', ['meadow', 100, 'half'], beast(701, 104, 0.71), thing(diamond, 190, 0.31, 12)],
  2: ['azure', ['lake', 110, 'rising'], hero(302, 100), thing(diamond, 196, 0.36, 12)],
  3: ['violet', ['castle', 110, 'afterglow'], hero(202, 112), thing(diamond, 212, 0.36, 12)],
  4: ['gold', ['clouds', 120, 'sickle'], person(805, 120)],
};

/** Ways into the features of a guild, by the names of their tiles. */
const GUILD: Record<string, Scene> = {
  Copy: ['azure', ['torchCave', 150], beast(505, 150, 0.92)],
  Boss: ['ember', ['volcano', 150, 'half'], beast(528, 150, 1.14)],
  Task: ['gold', ['hall', 140], person(807, 112), sheet('notice', 212, 0.49, 18)],
  Donate: ['leaf', ['castle', 140, 'rising'], hero(401, 98), thing(sack, 206, 0.55)],
  Treasure: ['violet', ['hall', 150], coffer('gold', 150, 0.82), thing(coins, 240, 0.34)],
  Flag: ['rose', ['peaks', 150, 'sickle'], hero(4, 92), thing(banner, 206, 0.94)],
  RedEnvelopes: ['ember', ['feast', 140, 'afterglow'], person(803, 106), sheet('envelope', 212, 0.49, 20)],
  AncientBattle: [
    'night',
    ['castle', 150, 'aurora'],
    thing(pillar, 150, 0.8),
    hero(1, 66, 0.9),
    hero(3, 234, 0.9, { mirrored: true }),
  ],
};

/** The tile's name stands on its dark foot. */
const guildTile = (scene: Scene, width: number, height: number): string =>
  framed(
    width,
    height,
    staged(width, height, scene, '', 45) +
      rect(
        0,
        height - 96,
        width,
        96,
        0,
        shaded([stop(0, '#0d0820', 0), stop(0.45, '#0d0820', 0.78), stop(1, '#0d0820', 0.9)]),
      ),
  );

/**
 * Returns a copy with the mark set and leaves the family it was given as it was. All other fields,
 * such as path and size, are carried over.
 */
const slowly = (family: Family): Family => ({ ...family, slow: true });

/**
 * The keys of a table take the place of the star, so key 1 of ABYSS belongs to ui_itbg/ab_co1.png;
 * activities have whole names and become single pictures. A new picture therefore needs just a new
 * entry in its table. Draw functions get the key as their fourth argument, which dungeonCard
 * wants. For rowCard the fourth is the foot, so it is wrapped to keep the key out of it. The last
 * step marks every family in the list, including those added later.
 */
export const ROW_CARDS: readonly Family[] = [
  fromTable('ui_itbg/gr_it_bg*.png', [580, 160], GROWTH, (scene, w, h) => rowCard(scene, w, h)),
  fromTable('ui_itbg/co_it_bg*.png', [580, 160], DUNGEONS, dungeonCard),
  fromTable('ui_itbg/ab_co*.png', [560, 230], ABYSS, (scene, w, h) => rowCard(scene, w, h, PLATE)),
  ...Object.entries(ACTIVITIES).map(([name, scene]) =>
    single(`ui_activity/${name}.png`, [580, 180], (w, h) => rowCard(scene, w, h)),
  ),
  fromTable('ui_guild/way_*.png', [298, 208], GUILD, (scene, w, h) => guildTile(scene, w, h)),
  fromTable('ui_bg/bg_qqyk*.png', [540, 194], BILLS, (scene, w, h) => rowCard(scene, w, h)),
].map(slowly);
