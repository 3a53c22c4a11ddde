import { anvil } from '../../things/anvil';
import { banner } from '../../things/banner';
import { coins } from '../../things/coins';
import { crystals } from '../../things/crystals';
import { dewdrop } from '../../things/dewdrop';
import { diamond } from '../../things/diamond';
import { ingots } from '../../things/ingots';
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

/** A row that leads somewhere: who is met there stands at the left, and the right half is calm for the texts. */
const rowCard = (scene: Scene, width: number, height: number, over = '') => {
  const calm = slope([stop(0, '#0d0820', 0), stop(1, '#0d0820', 0.62)], width * 0.24, 0, width * 0.46, 0);
  return framed(width, height, staged(width, height, scene, rect(0, 0, width, height, 0, calm)) + over);
};

/** Growth pages by kind. */
const GROWTH: Record<string, Scene> = {
  0: ['ember', 'hall', [96, 64, 56], person(808, 84, 196, 74), prize(5, 174, 144, 74)],
  1: ['night', 'clouds', [116, 60, 60], fairy(16, 112, 146, 58)],
  2: [
    'leaf',
    'meadow',
    [110, 64, 58],
    beast(709, 52, 138, 84),
    beast(707, 176, 138, 92),
    beast(703, 114, 146, 122),
  ],
  3: [
    'gold',
    'peaks',
    [116, 64, 58],
    hero(3, 60, 138, 47),
    hero(4, 172, 138, 47, { mirrored: true }),
    hero(1, 116, 146, 54),
  ],
  4: [
    'lagoon',
    'wood',
    [116, 62, 56],
    fairy(3104, 66, 138, 50, { aloft: 6 }),
    fairy(2105, 152, 148, 56, { aloft: 6, mirrored: true }),
  ],
  5: [
    'rose',
    'castle',
    [120, 62, 54],
    person(803, 124, 192, 74, { mirrored: true }),
    thing(teacup, 52, 144, 60),
  ],
  6: ['azure', 'castle', [110, 62, 58], hero(102, 74, 160, 62), hero(302, 160, 160, 62, { mirrored: true })],
  7: ['violet', 'hall', [90, 66, 56], hero(2, 90, 206, 70), thing(spellBook, 176, 144, 66)],
};

/** Dungeons by type: who waits there. */
const DUNGEONS: Record<string, Scene> = {
  0: ['azure', 'castle', [110, 62, 56], hero(1, 106, 194, 76)],
  1: ['gold', 'cave', [90, 66, 56], beast(564, 90, 156, 136), thing(coins, 166, 146, 60)],
  2: ['ember', 'volcano', [96, 64, 56], hero(402, 92, 190, 74), thing(anvil, 166, 146, 56)],
  3: [
    'lagoon',
    'meadow',
    [104, 62, 56],
    beast(576, 106, 146, 134),
    beast(101, 28, 148, 44),
    beast(101, 178, 148, 44),
  ],
  4: ['ember', 'hall', [100, 64, 56], person(808, 102, 194, 76)],
  5: ['rose', 'wood', [104, 62, 56], hero(101, 62, 146, 50), hero(103, 146, 146, 50, { mirrored: true })],
  6: ['gold', 'hall', [104, 62, 56], person(806, 104, 194, 74)],
  7: ['gold', 'cave', [90, 62, 56], beast(510, 96, 154, 140)],
  8: ['azure', 'peaks', [104, 62, 58], person(809, 104, 192, 72)],
  9: ['ember', 'castle', [104, 62, 56], person(807, 104, 194, 76)],
  10: ['ember', 'volcano', [100, 66, 60], beast(528, 100, 152, 176)],
  11: ['violet', 'peaks', [100, 66, 60], beast(546, 100, 150, 170)],
  12: ['lagoon', 'wood', [100, 56, 52], beast(582, 84, 122, 112), thing(dewdrop, 162, 120, 50)],
  13: ['ember', 'volcano', [100, 56, 52], beast(437, 84, 122, 112), thing(ingots, 166, 122, 62)],
  14: ['violet', 'cave', [100, 56, 52], beast(533, 84, 122, 112), thing(crystals, 162, 120, 50)],
  15: ['azure', 'hall', [100, 56, 52], beast(434, 82, 122, 112), sign('feather', 'gold', 160, 86, 48)],
  16: ['rose', 'clouds', [100, 56, 52], beast(547, 84, 120, 112), thing(sweet, 166, 122, 60)],
  17: ['leaf', 'wood', [100, 56, 52], beast(430, 100, 122, 112)],
  18: ['night', 'cave', [100, 66, 60], beast(572, 100, 184, 166)],
  19: ['gold', 'clouds', [100, 66, 60], beast(605, 100, 150, 170)],
  20: ['azure', 'peaks', [100, 66, 60], beast(552, 100, 154, 142)],
  21: ['rose', 'wood', [100, 66, 60], beast(505, 100, 184, 164)],
  22: [
    'rose',
    'peaks',
    [100, 62, 56],
    person(807, 56, 146, 52),
    person(804, 132, 146, 50, { mirrored: true }),
  ],
  23: ['lagoon', 'lake', [104, 62, 58], person(805, 104, 150, 58)],
  24: ['violet', 'volcano', [100, 62, 58], beast(506, 100, 148, 138)],
  25: ['lagoon', 'hall', [96, 62, 56], person(809, 94, 186, 68)],
  26: ['azure', 'lake', [104, 62, 56], beast(445, 100, 148, 136)],
  27: ['leaf', 'castle', [104, 62, 56], hero(304, 62, 146, 50), hero(401, 146, 146, 50, { mirrored: true })],
  28: ['night', 'clouds', [100, 66, 60], beast(579, 100, 150, 170)],
  29: ['ember', 'cave', [100, 66, 60], beast(601, 100, 184, 164)],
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

const dungeonCard = (scene: Scene, width: number, height: number, type: string): string => {
  const foot = slope(
    [stop(0, '#0d0820', 0.75), stop(0.7, '#0d0820', 0.6), stop(1, '#0d0820', 0)],
    0,
    0,
    230,
    0,
  );
  return (
    rowCard(scene, width, height, NAMED_BELOW.has(type) ? rect(0, height - 44, 230, 44, 0, foot) : '') +
    (PLAYS[type]
      ? text(width * 0.338, height * 0.27, PLAYS[type], { size: 28, outline: '#1a0f30', outlineWidth: 6 })
      : '')
  );
};

/** The lords of the abysses; a plate with the name stands before their feet. */
const ABYSS: Record<string, Scene> = {
  1: ['violet', 'peaks', [120, 86, 76], beast(506, 128, 188, 168)],
  2: ['ember', 'volcano', [128, 86, 76], beast(507, 134, 194, 176)],
  3: ['azure', 'cave', [136, 86, 78], beast(579, 131, 188, 208)],
  4: ['lagoon', 'wood', [124, 84, 74], beast(432, 131, 184, 178)],
  5: ['rose', 'castle', [130, 86, 78], beast(572, 131, 206, 196)],
  6: ['gold', 'volcano', [120, 86, 78], beast(437, 131, 190, 176)],
};

/** Rows of the activity pages, by the names that activities give their pictures. */
const ACTIVITIES: Record<string, Scene> = {
  mainAct: ['rose', 'feast', [110, 74, 64], hero(202, 110, 222, 84, { turn: 10 })],
  limitAct: [
    'ember',
    'castle',
    [90, 74, 64],
    person(802, 88, 222, 84),
    sign('hourglass', 'gold', 176, 124, 72),
  ],
  goddrop2: ['leaf', 'wood', [96, 74, 64], beast(408, 96, 166, 146), thing(sack, 180, 166, 60)],
  firstRecharge: ['rose', 'clouds', [90, 74, 64], hero(101, 92, 214, 80), gift('ruby', 186, 166, 66)],
  feeding: ['gold', 'meadow', [110, 74, 64], beast(709, 108, 166, 140)],
  lvGift: ['leaf', 'castle', [100, 74, 64], hero(1, 92, 214, 82), sign('upgrade', 'leaf', 180, 100, 62)],
  dropRate: [
    'violet',
    'peaks',
    [100, 74, 66],
    beast(577, 98, 166, 140),
    sign('falling-star', 'gold', 180, 54, 60),
  ],
  dayLimit: [
    'ember',
    'feast',
    [120, 74, 64],
    person(809, 130, 214, 80, { mirrored: true }),
    sign('price-tag', 'gold', 44, 120, 60, -10),
  ],
  weekShop: ['leaf', 'lake', [90, 74, 64], person(802, 88, 220, 84), coffer('violet', 178, 166, 74)],
  everyday: ['gold', 'cave', [96, 74, 64], beast(505, 90, 172, 154), thing(coins, 174, 166, 66)],
  turntable: ['violet', 'feast', [130, 76, 66], thing(luckyWheel, 162, 166, 106), hero(303, 76, 218, 80)],
  rechargeGift: ['azure', 'cave', [110, 74, 64], fairy(14, 110, 164, 68)],
  rebate: [
    'lagoon',
    'castle',
    [120, 74, 64],
    hero(203, 130, 214, 80, { mirrored: true }),
    thing(diamond, 44, 166, 62, 12),
  ],
  sevenTarget: ['rose', 'wood', [90, 74, 64], thing(target, 170, 166, 82), hero(3, 84, 216, 78)],
  lottery: ['leaf', 'feast', [100, 74, 64], beast(708, 94, 168, 142), sheet('ticket', 180, 166, 62)],
  contract: [
    'azure',
    'clouds',
    [112, 74, 66],
    fairy(12, 164, 164, 52, { mirrored: true }),
    fairy(11, 66, 164, 52),
  ],
  collect: [
    'violet',
    'hall',
    [90, 74, 64],
    person(809, 92, 214, 78),
    sign('jigsaw-piece', 'aqua', 184, 114, 60, 10),
  ],
  fitPlan: ['ember', 'peaks', [110, 74, 64], person(808, 110, 220, 84)],
  pool: [
    'azure',
    'lake',
    [120, 74, 64],
    hero(302, 130, 218, 82, { mirrored: true }),
    thing(diamond, 46, 166, 66, 12),
  ],
  carnival: [
    'rose',
    'castle',
    [112, 74, 66],
    hero(303, 62, 170, 58),
    hero(202, 158, 170, 58, { mirrored: true }),
  ],
  heroGift: ['gold', 'peaks', [110, 74, 66], hero(403, 110, 212, 82)],
  fund: ['leaf', 'castle', [96, 74, 64], person(801, 88, 218, 82), thing(piggyBank, 176, 166, 70)],
  abyssPass: ['night', 'cave', [104, 74, 68], beast(572, 108, 204, 186)],
  goldPass: ['gold', 'clouds', [110, 74, 68], person(805, 112, 168, 66)],
  weekCard: ['azure', 'hall', [96, 74, 64], hero(103, 88, 214, 82), sheet('card', 182, 166, 64)],
  monthCard: [
    'gold',
    'lake',
    [120, 74, 64],
    hero(401, 132, 218, 80, { mirrored: true }),
    sheet('card', 46, 166, 64),
  ],
  weekTask: [
    'lagoon',
    'meadow',
    [96, 74, 64],
    person(804, 88, 220, 78),
    sign('tied-scroll', 'sand', 182, 110, 62, 8),
  ],
  seckill: [
    'ember',
    'volcano',
    [104, 74, 66],
    beast(703, 92, 168, 144),
    sign('stopwatch', 'gold', 182, 100, 64),
  ],
  bank: [
    'azure',
    'castle',
    [120, 74, 64],
    person(806, 130, 220, 82, { mirrored: true }),
    coffer('gold', 46, 166, 74),
  ],
  sevenLogin: ['lagoon', 'lake', [100, 74, 64], beast(701, 96, 166, 138), sheet('calendar', 186, 166, 60)],
};

/** The bill of a recharge, by how much it asks for. */
const BILLS: Record<string, Scene> = {
  1: ['leaf', 'meadow', [100, 80, 70], beast(701, 104, 180, 130), thing(diamond, 190, 180, 56, 12)],
  2: ['azure', 'lake', [110, 80, 70], hero(302, 100, 230, 86), thing(diamond, 196, 180, 66, 12)],
  3: ['violet', 'castle', [110, 80, 70], hero(202, 112, 232, 86), thing(diamond, 212, 180, 66, 12)],
  4: ['gold', 'clouds', [120, 80, 76], person(805, 120, 182, 72)],
};

/** Ways into the features of a guild, by the names of their tiles. */
const GUILD: Record<string, Scene> = {
  Copy: ['azure', 'cave', [150, 72, 60], beast(505, 150, 156, 138)],
  Boss: ['ember', 'volcano', [150, 72, 62], beast(528, 150, 156, 172)],
  Task: ['gold', 'hall', [140, 72, 60], person(807, 116, 194, 74), sheet('notice', 212, 152, 74, 18)],
  Donate: ['leaf', 'castle', [140, 72, 60], hero(401, 102, 194, 74), thing(sack, 206, 156, 84)],
  Treasure: ['violet', 'hall', [150, 76, 66], coffer('gold', 150, 160, 124), thing(coins, 240, 158, 52)],
  Flag: ['rose', 'peaks', [150, 76, 66], hero(4, 92, 194, 72), thing(banner, 204, 166, 144)],
  RedEnvelopes: [
    'ember',
    'feast',
    [140, 72, 60],
    person(803, 108, 194, 74),
    sheet('envelope', 212, 150, 74, 20),
  ],
  AncientBattle: [
    'night',
    'castle',
    [150, 76, 66],
    thing(pillar, 150, 146, 118),
    hero(1, 66, 182, 66),
    hero(3, 234, 182, 66, { mirrored: true }),
  ],
};

/** The tile's name stands on its dark foot. */
const guildTile = (scene: Scene, width: number, height: number): string =>
  framed(
    width,
    height,
    staged(width, height, scene) +
      rect(
        0,
        height - 96,
        width,
        96,
        0,
        shaded([stop(0, '#0d0820', 0), stop(0.45, '#0d0820', 0.78), stop(1, '#0d0820', 0.9)]),
      ),
  );

const slowly = (family: Family): Family => ({ ...family, slow: true });

export const ROW_CARDS: readonly Family[] = [
  fromTable('ui_itbg/gr_it_bg*.png', [580, 160], GROWTH, (scene, w, h) => rowCard(scene, w, h)),
  fromTable('ui_itbg/co_it_bg*.png', [580, 160], DUNGEONS, dungeonCard),
  fromTable('ui_itbg/ab_co*.png', [560, 230], ABYSS, (scene, w, h) => rowCard(scene, w, h)),
  ...Object.entries(ACTIVITIES).map(([name, scene]) =>
    single(`ui_activity/${name}.png`, [580, 180], (w, h) => rowCard(scene, w, h)),
  ),
  fromTable('ui_guild/way_*.png', [298, 208], GUILD, (scene, w, h) => guildTile(scene, w, h)),
  fromTable('ui_bg/bg_qqyk*.png', [540, 194], BILLS, (scene, w, h) => rowCard(scene, w, h)),
].map(slowly);
