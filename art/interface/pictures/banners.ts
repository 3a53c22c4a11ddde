import { demonClothesOf } from '../../cast';
import type { Look } from '../../figure/looks';
import type { Pose } from '../../figure/pose';
import { OFFERED, packNameOf } from '../../offered';
import { anvil } from '../../things/anvil';
import { banner as flag } from '../../things/banner';
import { cauldron } from '../../things/cauldron';
import { coins } from '../../things/coins';
import { crystals } from '../../things/crystals';
import { DEVIL_ARMS } from '../../things/devilArms';
import { diamond } from '../../things/diamond';
import { crown } from '../../things/crown';
import { fishCrate } from '../../things/fishCrate';
import { flask } from '../../things/flask';
import { ingots } from '../../things/ingots';
import { laurels } from '../../things/laurels';
import { luckyTickets } from '../../things/luckyTickets';
import { luckyWheel } from '../../things/luckyWheel';
import { piggyBank } from '../../things/piggyBank';
import { sack } from '../../things/sack';
import { scales } from '../../things/scales';
import { spellBook } from '../../things/spellBook';
import { target } from '../../things/target';
import { throne } from '../../things/throne';
import { type Family, fromTable, single, type Size } from '../family';
import { tone } from '../palette';
import { group, rect, slope, stop } from '../svg';
import {
  beast,
  coffer,
  dressed,
  fairy,
  gift,
  hero,
  person,
  prize,
  type Scene,
  sheet,
  sign,
  staged,
  thing,
} from './staging';
import { word } from './words';

const CHEERING: Partial<Pose> = { rightHand: [-0.46, 0.3, 0.12], leftHand: [0.46, 0.26, 0.12], headRoll: 5 };

/** Sells what others have caught. */
const FISHMONGER: Look = {
  hair: '#a8683c',
  hairStyle: 'short',
  beard: '#b8784a',
  hat: 'band',
  hatColor: '#e5443a',
  main: '#2f86b8',
  second: '#f4f8ff',
  skirt: 'robe',
  apron: '#f6f0e2',
  weapon: 'none',
  eye: '#2f7d9a',
};

const BANNER: Size = [640, 230];
const RIM = 5;
/** The line that tells an event's time lies over the foot of its banner. */
const TIME_LINE = 38;

/** A wide picture over a page: who it is about stands at the right; words have room at the left. */
function banner(scene: Scene, width: number, height: number, title = '', foot = 0): string {
  const calm = slope([stop(0, '#0d0820', 0.4), stop(1, '#0d0820', 0)], 0, 0, width * 0.6, 0);
  return (
    staged(width, height, scene, rect(0, 0, width, height, 0, calm), foot) +
    (title && group(width * 0.04, height * 0.22, 1, word(width * 0.52, height * 0.4, title, 'gold', 52)))
  );
}

/** As wide as the screen, with a rim like that of the bars where the page begins. The page may cover its foot. */
const headBanner = (scene: Scene, width: number, height: number, title = '', foot = RIM): string =>
  banner(scene, width, height, title, foot) +
  rect(0, height - 5, width, 5, 0, '#170d2c') +
  rect(0, height - 4, width, 3, 0, slope([tone.b600, tone.b400, tone.b600], 0, 0, width, 0));

type Titled = readonly [title: string, ...Scene];

/** Offers and events whose names the program or the activities know. */
const EVENTS: Record<string, Titled> = {
  kaifu_equip: ['装备评分', 'ember', ['volcano', 480, 'half'], hero(402, 464), thing(anvil, 584)],
  kaifu_lvl: [
    '小队等级',
    'gold',
    ['meadow', 500, 'rising'],
    hero(2, 452, 0.7),
    hero(3, 514, 0.7, { mirrored: true }),
    hero(1, 392, 0.76),
    hero(4, 580, 0.76, { mirrored: true }),
  ],
  // Rewards lie over the left part of these, down from half their height, and the third has its words in the middle.
  mrkj_banner_1: ['', 'leaf', ['wood', 540, 'sickle'], hero(3, 512), gift('leaf', 594, 0.4)],
  mrkj_banner_2: [
    '',
    'azure',
    ['lake', 560, 'afterglow'],
    hero(302, 574, 1, { mirrored: true }),
    gift('azure', 484, 0.4),
  ],
  mrkj_banner_3: ['', 'violet', ['castle', 590, 'aurora'], beast(708, 502, 0.6), gift('violet', 590, 0.5)],
  mrkj_banner_4: ['', 'rose', ['hall', 560], person(806, 574, 1, { turn: -14 }), gift('gold', 486, 0.42)],
  activity_days: ['', 'gold', ['meadow', 540, 'full'], beast(715, 508, 0.76), sheet('calendar', 592, 0.4)],
  carnival_banner_0: [
    '嘉年华',
    'rose',
    ['feast', 500, 'bowl'],
    hero(202, 434, 0.9, { pose: CHEERING }),
    hero(303, 566, 0.9, { pose: CHEERING, mirrored: true }),
  ],
  carnival_banner_1: ['嘉年华', 'gold', ['feast', 480, 'meteors'], person(808, 464), prize(3, 584, 0.5)],
  carnival_banner_2: [
    '嘉年华',
    'azure',
    ['feast', 540, 'smallFull'],
    gift('ruby', 420),
    beast(710, 530, 0.9),
  ],
  carnival_banner_3: [
    '嘉年华',
    'violet',
    ['feast', 470, 'crescent'],
    person(809, 462),
    coffer('violet', 584),
  ],
  dream_text01: [
    '精灵副本双倍',
    'lagoon',
    ['wood', 500, 'waning'],
    fairy(3106, 586, 0.62, { aloft: 40, mirrored: true }),
    fairy(2105, 426, 0.62, { aloft: 40 }),
    fairy(4102, 508, 0.8),
  ],
  dream_text02: ['深渊掉落双倍', 'night', ['torchCave', 500], beast(572, 500)],
  dream_text03: ['金币试炼双倍', 'gold', ['crystalCave', 520], beast(510, 520), thing(coins, 412, 0.38)],
  dream_text04: [
    '宠物升星加成',
    'rose',
    ['lake', 500, 'lateHalf'],
    beast(711, 574, 0.66),
    beast(703, 428, 0.66),
    beast(707, 502, 0.74),
  ],
  dream_text05: ['精灵暴击双倍', 'leaf', ['clouds', 500, 'half'], fairy(13, 500)],
  dream_text06: ['异界掉落双倍', 'violet', ['peaks', 470, 'rising'], beast(506, 500)],
  activity_pets: [
    '神宠羁绊',
    'leaf',
    ['meadow', 500, 'sickle'],
    beast(710, 590, 0.62),
    beast(709, 412, 0.62),
    beast(703, 500, 0.84),
  ],
  activity_spending: [
    '钻石消耗',
    'azure',
    ['castle', 540, 'afterglow'],
    hero(202, 528, 1, { mirrored: true }),
    thing(diamond, 408, 0.42, 12),
  ],
  activity_score: ['积分消耗', 'rose', ['hall', 470], hero(404, 462), thing(coins, 582, 0.42)],
  activity_abyss: ['深渊讨伐令', 'night', ['volcano', 540, 'aurora'], beast(601, 552), hero(102, 414, 0.78)],
  activity_goddess: ['守护女神令', 'gold', ['clouds', 500, 'full'], person(805, 500)],
  activity_lucky: [
    '幸运礼盒',
    'lagoon',
    ['feast', 470, 'bowl'],
    beast(707, 470, 0.9),
    gift('gold', 584, 0.5),
  ],
  activity_alchemy: ['等价交换', 'violet', ['hall', 470], hero(201, 464), thing(flask, 584)],
  activity_gift: [
    '活动礼包',
    'rose',
    ['feast', 530, 'meteors'],
    person(803, 528, 1, { mirrored: true }),
    gift('ruby', 412),
  ],
  activity_level: [
    '升级有礼',
    'gold',
    ['castle', 470, 'smallFull'],
    hero(1, 466, 1, { pose: CHEERING }),
    gift('gold', 586),
  ],
  activity_turntable: [
    '幸运转盘',
    'violet',
    ['feast', 560, 'crescent'],
    thing(luckyWheel, 570, 0.62),
    hero(303, 454),
  ],
  activity_fund: ['天命基金', 'leaf', ['castle', 480, 'half'], person(801, 466), thing(piggyBank, 584)],
  activity_card: [
    '月卡',
    'gold',
    ['lake', 540, 'waning'],
    hero(401, 532, 1, { mirrored: true }),
    sheet('card', 408, 0.44),
  ],
  activity_weekcard: ['周卡', 'night', ['wood', 470, 'lateHalf'], hero(3012, 466), sheet('card', 584, 0.44)],
  activity_shop: [
    '每日特惠',
    'ember',
    ['feast', 530, 'rising'],
    person(809, 530, 1, { mirrored: true }),
    coffer('ruby', 410),
  ],
  activity_weekshop: ['每周限购', 'leaf', ['lake', 470, 'sickle'], person(806, 466), coffer('violet', 586)],
  shop_market: [
    '余烬城集市',
    'violet',
    ['castle', 494, 'afterglow'],
    person(809, 578, 0.9, { mirrored: true }),
    person(802, 470),
  ],
  shop_gold: ['金币兑换', 'gold', ['lavaCave', 480], beast(505, 474), thing(coins, 584, 0.42)],
  shop_diamond: ['钻石商店', 'azure', ['crystalCave', 530], thing(diamond, 404, 0.4, 12), fairy(14, 520)],
  activity_recharge: [
    '首充豪礼',
    'rose',
    ['clouds', 500, 'aurora'],
    // The partner stands below, in the middle of the page.
    thing(luckyTickets, 400, 0.46, 14),
    thing(sack, 592, 0.5),
    coffer('gold', 498, 0.62),
  ],
  activity_total: ['累计充值', 'gold', ['peaks', 480, 'full'], hero(203, 470), thing(diamond, 588, 0.42, 12)],
  activity_today: [
    '今日累充',
    'lagoon',
    ['hall', 530],
    thing(crystals, 408, 0.42),
    hero(104, 530, 1, { mirrored: true }),
  ],
  activity_target: ['七日目标', 'gold', ['wood', 560, 'bowl'], thing(target, 582, 0.54), hero(301, 456)],
  activity_rate: [
    '掉落翻倍',
    'violet',
    ['peaks', 500, 'meteors'],
    beast(408, 500, 0.8),
    beast(101, 396, 0.34),
    beast(103, 604, 0.34),
    sign('falling-star', 'gold', 596, 60, 70),
  ],
};

const [first, second, third] = OFFERED.packs;

/** Events whose pages tell their time at the foot of the banner. */
const TIMED: Record<string, Titled> = {
  activity_partner1: [packNameOf(first), 'rose', ['castle', 540, 'half'], hero(first, 532)],
  activity_partner2: [
    packNameOf(second),
    'violet',
    ['clouds', 540, 'rising'],
    hero(second, 490, 1, { mirrored: true }),
  ],
  activity_partner3: [packNameOf(third), 'gold', ['peaks', 460, 'sickle'], hero(third, 516)],
  // What the bonds win lies beside its name.
  activity_bank: ['莱斯银行', 'lagoon', ['peaks', 540, 'afterglow'], person(806, 540, 1, { mirrored: true })],
  activity_dragon: [
    '屠龙远征',
    'ember',
    ['volcano', 540, 'aurora'],
    beast(528, 536, 1.1),
    person(810, 408, 0.72),
  ],
  activity_login: [
    '登录有礼',
    'lagoon',
    ['meadow', 540, 'smallFull'],
    sheet('calendar', 416),
    beast(701, 530, 0.92),
  ],
  activity_exchange: [
    '鱼市',
    'azure',
    ['feast', 450, 'afterglow'],
    dressed(FISHMONGER, 424, 1, { pose: { leftHand: [0.5, -0.1, 0.16] } }),
    thing(fishCrate, 552, 0.84),
  ],
  activity_flea: [
    '旧货摊',
    'leaf',
    ['wood', 530, 'waning'],
    person(802, 530, 1, { mirrored: true }),
    thing(sack, 424),
  ],
  activity_fit: ['', 'ember', ['peaks', 470, 'meteors'], person(808, 470), thing(target, 584, 0.56)],
  activity_lottery: [
    '幸运抽奖',
    'rose',
    ['clouds', 480, 'lateHalf'],
    beast(708, 466, 0.9),
    thing(luckyTickets, 574, 0.56),
  ],
  activity_contract: [
    '天使与恶魔',
    'azure',
    ['clouds', 500, 'smallFull'],
    fairy(15, 572, 0.72, { mirrored: true }),
    fairy(11, 436, 0.72),
  ],
};

/** Packs that stand below each other, each with who opens it. */
const OFFERS: Record<string, Titled> = {
  growth_30: ['30级礼包', 'leaf', ['meadow', 470, 'half'], hero(1, 466), thing(sack, 552)],
  growth_60: [
    '60级礼包',
    'azure',
    ['lake', 520, 'rising'],
    hero(3012, 520, 1, { mirrored: true }),
    sign('key', 'gold', 434, 92, 60),
  ],
  growth_100: [
    '100级礼包',
    'violet',
    ['wood', 460, 'sickle'],
    hero(2012, 466),
    sign('feather', 'gold', 560, 92, 62),
  ],
  growth_150: [
    '150级礼包',
    'ember',
    ['volcano', 530, 'afterglow'],
    hero(4013, 524, 1, { mirrored: true }),
    coffer('steel', 436, 0.5),
  ],
  growth_200: ['200级礼包', 'rose', ['clouds', 470, 'full'], hero(1013, 470), coffer('gold', 560, 0.5)],
  lucky_0: ['幸运礼盒', 'lagoon', ['lake', 470, 'aurora'], beast(707, 470, 0.88), gift('azure', 556)],
  lucky_1: ['豪华礼盒', 'gold', ['castle', 530, 'bowl'], beast(709, 530, 0.86), gift('ruby', 440, 0.5)],
  alchemy_0: ['学徒的坩埚', 'leaf', ['wood', 470, 'waning'], hero(303, 470), thing(cauldron, 562)],
  alchemy_1: [
    '术士的烧瓶',
    'violet',
    ['castle', 524, 'meteors'],
    hero(201, 524, 1, { mirrored: true }),
    thing(flask, 436),
  ],
  alchemy_2: ['贤者的天平', 'azure', ['hall', 470], hero(204, 470), thing(scales, 562, 0.52)],
};

/** Two pages of each of the first days: the race for its first places shows a cup, its tasks a target. */
const RACES: readonly Scene[] = [
  ['violet', ['torchCave', 470], hero(2, 464), prize(3, 586, 0.5)],
  ['azure', ['castle', 530, 'half'], hero(204, 530, 1, { mirrored: true }), prize(3, 410, 0.5)],
  ['lagoon', ['wood', 470, 'rising'], fairy(2105, 466), prize(3, 586, 0.5)],
  [
    'gold',
    ['meadow', 540, 'sickle'],
    prize(3, 392, 0.5),
    hero(1, 476, 0.84),
    hero(4, 580, 0.84, { mirrored: true }),
  ],
  ['rose', ['lake', 470, 'afterglow'], beast(711, 466, 0.9), prize(3, 586, 0.5)],
  ['ember', ['peaks', 530, 'full'], hero(101, 530, 1, { mirrored: true }), prize(3, 410, 0.5)],
  ['night', ['clouds', 470, 'aurora'], hero(104, 466), prize(3, 586, 0.5)],
];

const AIMS: readonly Scene[] = [
  ['azure', ['crystalCave', 530], thing(target, 414, 0.56), hero(203, 534, 1, { mirrored: true })],
  ['rose', ['hall', 470], thing(target, 580, 0.56), hero(201, 458)],
  ['leaf', ['clouds', 530, 'half'], thing(target, 392, 0.56), fairy(13, 540, 1, { mirrored: true })],
  ['violet', ['peaks', 470, 'rising'], thing(target, 586, 0.56), hero(3, 400, 0.84), hero(2, 484, 0.84)],
  ['lagoon', ['meadow', 530, 'sickle'], thing(target, 410, 0.56), beast(709, 534, 0.86)],
  ['gold', ['castle', 470, 'afterglow'], thing(target, 582, 0.56), hero(402, 458)],
  ['ember', ['volcano', 540, 'aurora'], thing(target, 408, 0.56), beast(572, 534)],
];

/** By level, each grander than the one before. */
const NOBLES: readonly Scene[] = [
  ['leaf', ['castle', 430, 'half'], person(806, 400), coffer('leather', 508, 0.5)],
  [
    'azure',
    ['castle', 430, 'rising'],
    hero(3013, 392),
    thing((mesh) => laurels(mesh, '#ffd05a', '#c9822c'), 506, 0.56),
  ],
  ['gold', ['hall', 430], hero(401, 394), thing((mesh) => throne(mesh, '#2f8f6a'), 502, 0.84)],
  ['violet', ['lake', 430, 'sickle'], thing(flag, 512, 0.96), hero(4013, 388)],
  ['lagoon', ['clouds', 430, 'afterglow'], hero(2122, 392), coffer('azure', 508, 0.54)],
  ['rose', ['hall', 430], hero(2013, 392), thing((mesh) => throne(mesh, '#7a4ae0'), 502, 0.88)],
  ['ember', ['castle', 430, 'aurora'], hero(1013, 392), prize(3, 506, 0.62)],
  ['night', ['hall', 430], hero(1142, 392), thing(crown, 506, 0.54)],
  ['gold', ['clouds', 430, 'full'], thing(throne, 512, 0.94), person(805, 400)],
  ['violet', ['hall', 430], coffer('gold', 322, 0.4), thing(ingots, 520, 0.42), beast(605, 424)],
];

/** Who asks for help, by entrust. */
const ENTRUSTS: readonly Scene[] = [
  ['leaf', ['castle', 450, 'half'], person(801, 434), beast(101, 534, 0.38)],
  ['gold', ['wood', 450, 'rising'], beast(410, 534, 0.58), person(802, 424)],
  ['rose', ['castle', 470, 'afterglow'], person(803, 470, 1, { mirrored: true })],
  ['azure', ['peaks', 480, 'sickle'], beast(552, 500, 0.9), person(804, 396, 0.72)],
  ['violet', ['hall', 460], fairy(2102, 460, 1, { pose: { lid: 1, headRoll: 10 } })],
  ['night', ['lake', 460, 'full'], person(805, 460)],
  ['lagoon', ['torchCave', 440], hero(404, 430), thing(crystals, 534, 0.42)],
  ['rose', ['hall', 440], person(803, 428), beast(706, 532, 0.46)],
  [
    'gold',
    ['hall', 460],
    person(806, 380, 0.74),
    person(808, 540, 0.74, { mirrored: true }),
    person(810, 460, 0.78, { pose: { lid: 1, headRoll: 9 } }),
  ],
  [
    'ember',
    ['castle', 460, 'aurora'],
    hero(1, 380, 0.74),
    hero(3, 540, 0.74, { mirrored: true }),
    hero(2, 460, 0.78),
  ],
  ['night', ['crystalCave', 460], beast(572, 460)],
  ['violet', ['clouds', 430, 'bowl'], hero(104, 430), sign('star-formation', 'gold', 536, 92, 78)],
  ['azure', ['castle', 440, 'meteors'], person(804, 430), sign('tied-scroll', 'sand', 534, 130, 78, 10)],
  ['leaf', ['wood', 460, 'waning'], hero(201, 408, 0.84), hero(303, 514, 0.84, { mirrored: true })],
  ['rose', ['clouds', 480, 'lateHalf'], hero(202, 488, 1, { mirrored: true }), gift('ruby', 380, 0.4)],
  [
    'gold',
    ['meadow', 460, 'smallFull'],
    hero(2, 408, 0.64),
    hero(3, 464, 0.64, { mirrored: true }),
    hero(1, 354, 0.7),
    hero(4, 522, 0.7, { mirrored: true }),
  ],
  ['violet', ['hall', 460], hero(104, 404, 0.84), hero(demonClothesOf(104), 516, 0.84, { mirrored: true })],
  ['azure', ['lake', 440, 'crescent'], hero(1, 422), thing(DEVIL_ARMS[0], 530, 0.5)],
  ['ember', ['volcano', 470, 'half'], beast(601, 470)],
  ['ember', ['hall', 440], hero(402, 430), thing(anvil, 534, 0.42)],
  ['leaf', ['wood', 460, 'rising'], fairy(13, 460, 1, { pose: { lid: 1, headRoll: 10 } })],
  ['violet', ['castle', 440, 'afterglow'], hero(2, 428), thing(spellBook, 534, 0.42)],
];

const slowly = (family: Family): Family => ({ ...family, slow: true });
const numbered = <T>(rows: readonly T[]): Record<string, T> =>
  Object.fromEntries(rows.map((row, i) => [i, row]));

const heads = (table: Record<string, Titled>, foot?: number): Family[] =>
  Object.entries(table).map(([name, [title, ...scene]]) =>
    slowly(single(`ui_bg/${name}.jpg`, BANNER, (w, h) => headBanner(scene, w, h, title, foot))),
  );

export const BANNERS: readonly Family[] = [
  ...heads(EVENTS),
  ...heads(TIMED, TIME_LINE),
  ...[
    fromTable('ui_bg/offer_*.jpg', [608, 150], OFFERS, ([title, ...scene], w, h) =>
      banner(scene, w, h, title),
    ),
    fromTable('ui_bg/s7_rank_*.jpg', BANNER, numbered(RACES), (scene, w, h) =>
      headBanner(scene, w, h, '排行冲刺'),
    ),
    fromTable('ui_bg/s7_task_*.jpg', BANNER, numbered(AIMS), (scene, w, h) =>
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
