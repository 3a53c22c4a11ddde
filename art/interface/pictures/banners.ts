import { demonClothesOf } from '../../cast';
import type { Pose } from '../../figure/pose';
import { anvil } from '../../things/anvil';
import { cauldron } from '../../things/cauldron';
import { coins } from '../../things/coins';
import { crystals } from '../../things/crystals';
import { DEVIL_ARMS } from '../../things/devilArms';
import { diamond } from '../../things/diamond';
import { flask } from '../../things/flask';
import { luckyWheel } from '../../things/luckyWheel';
import { piggyBank } from '../../things/piggyBank';
import { sack } from '../../things/sack';
import { scales } from '../../things/scales';
import { spellBook } from '../../things/spellBook';
import { target } from '../../things/target';
import { type Family, fromTable, single, type Size } from '../family';
import { tone } from '../palette';
import { group, rect, slope, stop } from '../svg';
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
import { word } from './words';

const CHEERING: Partial<Pose> = { rightHand: [-0.46, 0.3, 0.12], leftHand: [0.46, 0.26, 0.12], headRoll: 5 };

const BANNER: Size = [640, 230];

/** A wide picture over a page: who it is about stands at the right; words have room at the left. */
function banner(scene: Scene, width: number, height: number, title = ''): string {
  const calm = slope([stop(0, '#0d0820', 0.4), stop(1, '#0d0820', 0)], 0, 0, width * 0.6, 0);
  return (
    staged(width, height, scene, rect(0, 0, width, height, 0, calm)) +
    (title && group(width * 0.04, height * 0.22, 1, word(width * 0.52, height * 0.4, title, 'gold', 52)))
  );
}

/** As wide as the screen, with a rim like that of the bars where the page begins. */
const headBanner = (scene: Scene, width: number, height: number, title = ''): string =>
  banner(scene, width, height, title) +
  rect(0, height - 5, width, 5, 0, '#170d2c') +
  rect(0, height - 4, width, 3, 0, slope([tone.b600, tone.b400, tone.b600], 0, 0, width, 0));

/** Offers and events whose names the program or the activities know. */
const EVENTS: Record<string, readonly [title: string, ...Scene]> = {
  kaifu_equip: [
    '装备评分',
    'ember',
    'volcano',
    [480, 92, 84],
    hero(402, 468, 268, 98),
    thing(anvil, 586, 216, 92),
  ],
  kaifu_lvl: [
    '小队等级',
    'gold',
    'meadow',
    [500, 96, 92],
    hero(2, 462, 204, 64),
    hero(3, 540, 204, 64, { mirrored: true }),
    hero(1, 408, 216, 70),
    hero(4, 596, 216, 70, { mirrored: true }),
  ],
  mrkj_banner_1: ['', 'leaf', 'wood', [486, 96, 84], hero(3, 470, 274, 100), gift('leaf', 584, 216, 92)],
  mrkj_banner_2: [
    '',
    'azure',
    'lake',
    [560, 84, 70],
    hero(302, 540, 262, 94, { mirrored: true }),
    gift('azure', 424, 216, 92),
  ],
  mrkj_banner_3: [
    '',
    'violet',
    'castle',
    [470, 92, 88],
    gift('violet', 586, 216, 104),
    beast(708, 478, 216, 176),
  ],
  mrkj_banner_4: [
    '',
    'rose',
    'hall',
    [520, 90, 86],
    person(806, 520, 280, 104, { turn: -14 }),
    gift('gold', 410, 216, 92),
  ],
  carnival_banner_0: [
    '嘉年华',
    'rose',
    'feast',
    [500, 100, 88],
    hero(202, 432, 236, 80, { pose: CHEERING }),
    hero(303, 566, 236, 80, { pose: CHEERING, mirrored: true }),
  ],
  carnival_banner_1: [
    '嘉年华',
    'gold',
    'feast',
    [480, 96, 90],
    person(808, 470, 282, 106),
    prize(3, 586, 216, 104),
  ],
  carnival_banner_2: [
    '嘉年华',
    'azure',
    'feast',
    [540, 92, 80],
    gift('ruby', 420, 216, 96),
    beast(710, 530, 218, 190),
  ],
  carnival_banner_3: [
    '嘉年华',
    'violet',
    'feast',
    [470, 92, 84],
    person(809, 466, 268, 98),
    coffer('violet', 588, 216, 94),
  ],
  dream_text01: [
    '精灵副本双倍',
    'lagoon',
    'wood',
    [500, 84, 80],
    fairy(3106, 588, 176, 54, { aloft: 8, mirrored: true }),
    fairy(2105, 440, 176, 54, { aloft: 8 }),
    fairy(4102, 514, 212, 70, { aloft: 8 }),
  ],
  dream_text02: ['深渊掉落双倍', 'night', 'cave', [500, 110, 90], beast(572, 500, 290, 270)],
  dream_text03: [
    '金币试炼双倍',
    'gold',
    'cave',
    [520, 100, 86],
    beast(510, 520, 236, 210),
    thing(coins, 400, 216, 84),
  ],
  dream_text04: [
    '宠物升星加成',
    'rose',
    'lake',
    [500, 86, 80],
    beast(711, 572, 200, 140),
    beast(703, 432, 200, 140),
    beast(707, 504, 218, 150),
  ],
  dream_text05: ['精灵暴击双倍', 'leaf', 'clouds', [500, 96, 96], fairy(13, 500, 204, 84)],
  dream_text06: ['异界掉落双倍', 'violet', 'peaks', [470, 96, 92], beast(506, 500, 214, 210)],
  activity_partner1: ['绯音的行囊', 'rose', 'castle', [500, 84, 84], hero(101, 498, 262, 92)],
  activity_partner2: [
    '星砂的行囊',
    'violet',
    'clouds',
    [540, 70, 62],
    hero(203, 484, 248, 90, { mirrored: true }),
  ],
  activity_partner3: ['曦光的行囊', 'gold', 'peaks', [460, 104, 96], hero(403, 516, 256, 92)],
  activity_pets: [
    '神宠羁绊',
    'leaf',
    'meadow',
    [500, 92, 90],
    beast(710, 590, 200, 130),
    beast(709, 412, 204, 126),
    beast(703, 500, 220, 176),
  ],
  activity_spending: [
    '消耗返利',
    'azure',
    'castle',
    [540, 84, 74],
    hero(202, 528, 268, 94, { mirrored: true }),
    thing(diamond, 400, 216, 88, 12),
  ],
  activity_abyss: [
    '深渊讨伐令',
    'night',
    'volcano',
    [540, 84, 70],
    beast(601, 556, 248, 220),
    hero(102, 408, 214, 70),
  ],
  activity_goddess: ['守护女神令', 'gold', 'clouds', [500, 84, 92], person(805, 500, 220, 86)],
  activity_lucky: [
    '幸运礼盒',
    'lagoon',
    'feast',
    [470, 92, 84],
    beast(707, 470, 216, 186),
    gift('gold', 584, 216, 104),
  ],
  activity_alchemy: [
    '等价交换',
    'violet',
    'hall',
    [470, 90, 84],
    hero(201, 470, 272, 100),
    thing(flask, 588, 216, 92),
  ],
  activity_bank: ['莱斯银行', 'azure', 'hall', [530, 90, 84], person(806, 532, 276, 102, { mirrored: true })],
  activity_dragon: [
    '屠龙远征',
    'ember',
    'volcano',
    [540, 80, 84],
    beast(528, 528, 226, 226),
    person(810, 404, 216, 62),
  ],
  activity_gift: [
    '活动礼包',
    'rose',
    'feast',
    [530, 92, 84],
    person(803, 528, 276, 102, { mirrored: true }),
    gift('ruby', 412, 216, 96),
  ],
  activity_turntable: [
    '幸运转盘',
    'violet',
    'feast',
    [560, 96, 88],
    thing(luckyWheel, 568, 216, 138),
    hero(303, 460, 270, 98),
  ],
  activity_fund: [
    '天命基金',
    'leaf',
    'castle',
    [480, 90, 84],
    person(801, 476, 274, 100),
    thing(piggyBank, 588, 216, 92),
  ],
  activity_card: [
    '特权卡',
    'azure',
    'clouds',
    [540, 88, 80],
    hero(401, 532, 272, 98, { mirrored: true }),
    sheet('card', 410, 216, 92),
  ],
  activity_shop: [
    '限时特惠',
    'ember',
    'castle',
    [470, 92, 88],
    person(802, 470, 276, 104),
    coffer('ruby', 588, 216, 96),
  ],
  shop_market: [
    '余烬城集市',
    'violet',
    'castle',
    [520, 90, 84],
    person(809, 560, 226, 76, { mirrored: true }),
    person(802, 436, 262, 96),
  ],
  shop_gold: [
    '金币兑换',
    'gold',
    'cave',
    [480, 94, 86],
    beast(505, 480, 236, 220),
    thing(coins, 588, 216, 88),
  ],
  shop_diamond: [
    '钻石商店',
    'azure',
    'cave',
    [530, 88, 84],
    thing(diamond, 400, 216, 84, 12),
    fairy(14, 520, 212, 84),
  ],
  activity_recharge: [
    '充值有礼',
    'gold',
    'lake',
    [480, 92, 86],
    hero(203, 470, 268, 98),
    thing(diamond, 586, 216, 88, 12),
  ],
  activity_login: [
    '登录有礼',
    'lagoon',
    'lake',
    [540, 86, 78],
    sheet('calendar', 410, 216, 92),
    beast(701, 530, 218, 170),
  ],
  activity_exchange: [
    '收集兑换',
    'leaf',
    'wood',
    [470, 92, 84],
    person(809, 470, 272, 100),
    thing(sack, 590, 216, 92),
  ],
  activity_lottery: [
    '幸运抽奖',
    'rose',
    'clouds',
    [480, 92, 90],
    beast(708, 470, 186, 168),
    sheet('ticket', 580, 176, 88),
  ],
  activity_contract: [
    '天使与恶魔',
    'azure',
    'clouds',
    [500, 88, 88],
    fairy(15, 584, 212, 60, { mirrored: true }),
    fairy(11, 458, 212, 60),
  ],
  activity_rank: [
    '冲榜大赛',
    'ember',
    'hall',
    [530, 92, 86],
    person(808, 526, 278, 104, { mirrored: true }),
    prize(3, 410, 216, 104),
  ],
  activity_target: [
    '七日目标',
    'gold',
    'wood',
    [560, 96, 88],
    thing(target, 582, 216, 116),
    hero(301, 456, 268, 98),
  ],
  activity_rate: [
    '掉落翻倍',
    'violet',
    'peaks',
    [500, 90, 84],
    beast(408, 500, 218, 190),
    beast(101, 396, 218, 74),
    beast(103, 604, 218, 74),
    sign('falling-star', 'gold', 596, 60, 70),
  ],
};

/** Packs that stand below each other, each with who opens it. */
const OFFERS: Record<string, readonly [title: string, ...Scene]> = {
  growth_30: ['30级礼包', 'leaf', 'meadow', [470, 64, 58], hero(1, 466, 190, 74), thing(sack, 556, 142, 62)],
  growth_60: [
    '60级礼包',
    'azure',
    'lake',
    [520, 60, 52],
    hero(3012, 520, 186, 72, { mirrored: true }),
    sign('key', 'gold', 434, 100, 60),
  ],
  growth_100: [
    '100级礼包',
    'violet',
    'wood',
    [460, 64, 58],
    hero(2012, 470, 208, 74),
    sign('feather', 'gold', 566, 96, 62),
  ],
  growth_150: [
    '150级礼包',
    'ember',
    'volcano',
    [530, 60, 56],
    hero(4013, 524, 194, 72, { mirrored: true }),
    coffer('steel', 434, 142, 70),
  ],
  growth_200: [
    '200级礼包',
    'rose',
    'clouds',
    [470, 64, 60],
    hero(1013, 470, 190, 74),
    coffer('gold', 562, 142, 72),
  ],
  lucky_0: [
    '幸运礼盒',
    'lagoon',
    'lake',
    [470, 62, 56],
    beast(707, 470, 142, 124),
    gift('azure', 556, 142, 68),
  ],
  lucky_1: [
    '豪华礼盒',
    'gold',
    'castle',
    [530, 62, 56],
    beast(709, 530, 142, 120),
    gift('ruby', 440, 142, 72),
  ],
  alchemy_0: [
    '学徒的坩埚',
    'leaf',
    'wood',
    [470, 62, 56],
    hero(303, 470, 186, 70),
    thing(cauldron, 562, 142, 66),
  ],
  alchemy_1: [
    '术士的烧瓶',
    'violet',
    'castle',
    [524, 62, 56],
    hero(201, 524, 186, 72, { mirrored: true }),
    thing(flask, 436, 142, 64),
  ],
  alchemy_2: [
    '贤者的天平',
    'azure',
    'hall',
    [470, 62, 58],
    hero(204, 470, 186, 72),
    thing(scales, 562, 142, 76),
  ],
};

/** What each of the first days is about. */
const DAYS: readonly Scene[] = [
  ['leaf', 'meadow', [470, 92, 86], hero(1, 466, 272, 100), sign('upgrade', 'leaf', 586, 160, 84)],
  ['azure', 'castle', [530, 92, 84], hero(4, 530, 274, 96, { mirrored: true })],
  ['gold', 'volcano', [470, 92, 86], hero(402, 466, 272, 98), thing(anvil, 590, 216, 88)],
  [
    'violet',
    'cave',
    [530, 92, 84],
    hero(302, 530, 272, 98, { mirrored: true }),
    thing(diamond, 412, 216, 86, 12),
  ],
  ['lagoon', 'wood', [500, 88, 88], fairy(2105, 500, 214, 90)],
  ['rose', 'lake', [500, 92, 84], beast(709, 582, 206, 124), beast(711, 470, 218, 180)],
  ['ember', 'peaks', [500, 90, 88], hero(101, 436, 222, 76), hero(102, 570, 222, 76, { mirrored: true })],
  ['night', 'clouds', [520, 88, 92], hero(104, 500, 270, 98)],
];

/** By level, each grander than the one before. */
const NOBLES: readonly Scene[] = [
  ['leaf', 'meadow', [430, 84, 74], person(806, 430, 242, 90)],
  ['azure', 'castle', [430, 84, 74], hero(3013, 430, 240, 88)],
  ['gold', 'hall', [430, 84, 74], hero(401, 430, 244, 88)],
  ['violet', 'lake', [430, 84, 74], hero(4013, 430, 244, 86)],
  ['lagoon', 'clouds', [430, 84, 74], hero(2122, 430, 240, 88)],
  ['rose', 'castle', [430, 84, 74], hero(2013, 430, 262, 88)],
  ['ember', 'volcano', [430, 84, 74], hero(1013, 430, 240, 90)],
  ['night', 'peaks', [430, 84, 74], hero(1142, 430, 236, 84)],
  ['gold', 'clouds', [430, 84, 74], person(805, 430, 194, 78)],
  ['violet', 'clouds', [430, 84, 74], beast(605, 430, 192, 190)],
];

/** Who asks for help, by entrust. */
const ENTRUSTS: readonly Scene[] = [
  ['leaf', 'castle', [450, 88, 80], person(801, 440, 256, 94), beast(101, 540, 208, 76)],
  ['gold', 'wood', [450, 88, 80], beast(410, 536, 206, 118), person(802, 428, 256, 94)],
  ['rose', 'castle', [470, 88, 80], person(803, 470, 258, 94, { mirrored: true })],
  ['azure', 'peaks', [480, 84, 80], beast(552, 500, 206, 190), person(804, 392, 210, 62)],
  ['violet', 'hall', [460, 84, 80], fairy(2102, 460, 200, 82, { pose: { lid: 1, headRoll: 10 } })],
  ['night', 'lake', [460, 80, 84], person(805, 460, 208, 82)],
  ['lagoon', 'cave', [440, 86, 78], hero(404, 432, 256, 92), thing(crystals, 536, 206, 88)],
  ['rose', 'hall', [440, 86, 78], person(803, 430, 258, 92), beast(706, 532, 206, 96)],
  [
    'gold',
    'hall',
    [460, 84, 80],
    person(806, 382, 206, 66),
    person(808, 540, 206, 66, { mirrored: true }),
    person(810, 462, 210, 70, { pose: { lid: 1, headRoll: 9 } }),
  ],
  [
    'ember',
    'castle',
    [460, 84, 80],
    hero(1, 382, 206, 66),
    hero(3, 540, 206, 66, { mirrored: true }),
    hero(2, 462, 210, 66),
  ],
  ['night', 'cave', [460, 90, 84], beast(572, 460, 262, 246)],
  ['violet', 'clouds', [430, 84, 74], hero(104, 430, 252, 90), sign('star-formation', 'gold', 534, 92, 78)],
  [
    'azure',
    'castle',
    [440, 86, 78],
    person(804, 432, 262, 92),
    sign('tied-scroll', 'sand', 534, 130, 78, 10),
  ],
  ['leaf', 'wood', [460, 86, 78], hero(201, 410, 208, 72), hero(303, 514, 208, 72, { mirrored: true })],
  ['rose', 'clouds', [480, 86, 78], hero(202, 488, 254, 90, { mirrored: true }), gift('ruby', 376, 206, 78)],
  [
    'gold',
    'meadow',
    [460, 84, 80],
    hero(2, 424, 192, 56),
    hero(3, 496, 192, 56, { mirrored: true }),
    hero(1, 374, 206, 62),
    hero(4, 548, 206, 62, { mirrored: true }),
  ],
  [
    'violet',
    'hall',
    [460, 84, 80],
    hero(104, 404, 210, 74),
    hero(demonClothesOf(104), 520, 210, 74, { mirrored: true }),
  ],
  ['azure', 'lake', [440, 84, 76], hero(1, 424, 250, 92), thing(DEVIL_ARMS[0], 530, 206, 104)],
  ['ember', 'volcano', [470, 88, 80], beast(601, 470, 256, 226)],
  ['ember', 'hall', [440, 86, 78], hero(402, 432, 252, 90), thing(anvil, 536, 206, 84)],
  ['leaf', 'wood', [460, 84, 84], fairy(13, 460, 202, 82, { pose: { lid: 1, headRoll: 10 } })],
  ['violet', 'castle', [440, 90, 78], hero(2, 432, 276, 84), thing(spellBook, 538, 206, 84)],
];

const slowly = (family: Family): Family => ({ ...family, slow: true });
const numbered = <T>(rows: readonly T[]): Record<string, T> =>
  Object.fromEntries(rows.map((row, i) => [i, row]));

export const BANNERS: readonly Family[] = [
  ...Object.entries(EVENTS).map(([name, [title, ...scene]]) =>
    slowly(single(`ui_bg/${name}.jpg`, BANNER, (w, h) => headBanner(scene, w, h, title))),
  ),
  ...[
    fromTable('ui_bg/offer_*.jpg', [608, 150], OFFERS, ([title, ...scene], w, h) =>
      banner(scene, w, h, title),
    ),
    fromTable('ui_bg/s7_rank_*.jpg', BANNER, numbered(DAYS), (scene, w, h) =>
      headBanner(scene, w, h, '排行冲刺'),
    ),
    fromTable('ui_bg/s7_task_*.jpg', BANNER, numbered(DAYS), (scene, w, h) =>
      headBanner(scene, w, h, '每日目标'),
    ),
    fromTable('ui_bg/entrust_gift*.jpg', [580, 220], numbered(ENTRUSTS), (scene, w, h) =>
      banner(scene, w, h, '紧急委托'),
    ),
    fromTable('ui_bg/vip_mbanner*.jpg', [560, 200], numbered(NOBLES), (scene, w, h, level) =>
      banner(scene, w, h, `贵族 ${Number(level) + 1}`),
    ),
  ].map(slowly),
];
