/*
 * Builds every item here that is opened for what it holds: chests in tiers, boxes for levels and
 * places, pet eggs, red envelopes, war spoils and halidom boxes. Short lists of data are turned
 * into `Thing`s, most of them by `box`, and `thingTables` makes the tables of them all at the end.
 * Exported ids and their boxes come from the same lists, so the position in a list ties a prize to
 * its box. What a chain chest or a level box gives in gold follows `goldOfMinute`; the other
 * counts are fixed or follow the position.
 */
import { goldOfMinute } from './curves';
import { levelOfTier, pieceId, type Quality } from './equip';
import { thing, thingTables, type Thing } from './item';
import { piecesOf } from './loot';
import { levelOf } from './openings';
import { range, round, type Tables } from './table';

const KEYS = { copper: 1545, silver: 1550, gold: 1551 };

interface Chain {
  /**
   * Id of the first tier. The others follow without gaps, so the copper chain takes 5101 to 5120.
   */
  first: number;
  name: string;
  note: string;
  /**
   * Only words for the description. They are not derived from `extra`, so both have to change
   * together.
   */
  inside: string;
  icon: number;
  /**
   * Item id of the key; each chest takes one.
   */
  key: number;
  color: number;
  /** Of the piece inside; one in ten is better. */
  quality: Exclude<Quality, 5>;
  /** Minutes in the field that its gold is worth. */
  minutes: number;
  /**
   * Item ids with counts, the same for all tiers of the chain. Only the gold and the piece grow
   * with the level.
   */
  extra: Thing['holds'];
  ways: Thing['ways'];
}

/**
 * The copper door of the maze that gives gold reckons with these minutes too, so a change here
 * moves both.
 */
export const COPPER_MINUTES = 3;

/** Three chains of chests; a later one of a chain is better and needs the same key. */
const CHAINS: readonly Chain[] = [
  {
    first: 5101,
    name: '铜宝箱',
    note: '外面有点生锈，宝贝还亮闪闪的。',
    inside: '金币和魔力之心',
    icon: 541,
    key: KEYS.copper,
    color: 2,
    quality: 2,
    minutes: COPPER_MINUTES,
    extra: [[18, 15]],
    ways: ['field'],
  },
  {
    first: 5201,
    name: '银宝箱',
    note: '擦一擦能照出你开心的脸。',
    inside: '金币、魔力之心和神圣金属',
    icon: 542,
    key: KEYS.silver,
    color: 3,
    quality: 3,
    minutes: 10,
    extra: [
      [18, 40],
      [19, 5],
    ],
    ways: ['field', 'stageBoss'],
  },
  {
    first: 5301,
    name: '金宝箱',
    note: '很沉。越沉越好。',
    inside: '金币、神圣金属和钻石',
    icon: 543,
    key: KEYS.gold,
    color: 5,
    quality: 4,
    minutes: 40,
    extra: [
      [19, 20],
      [200, 50],
    ],
    ways: ['field'],
  },
];

/**
 * Tiers of a chain. The chains start 100 ids apart, so more than 100 would run into the next one.
 */
const BOXES = 20;

const chain = ({
  first,
  name,
  note,
  inside,
  icon,
  key,
  color,
  quality,
  minutes,
  extra = [],
  ways,
}: Chain): Thing[] =>
  range(1, BOXES).map((tier) => {
    const level = levelOfTier(tier);
    // Quality 5 is barred from `Chain`, so this is 5 at most, as for the gold chest. The cast is
    // needed because a sum is just a number to TypeScript.
    const better = (quality + 1) as Quality;
    const text = `${note}里面有${inside}，还有一件队友能穿的${level}级装备，每次都不一样。背包过半后，不如已有的装备会直接熔炼成魔力之心。`;
    // Tiers count from 1, hence the `- 1`: the third copper chest is 5103.
    return thing(first + tier - 1, `${level}级${name}`, color, text, {
      type: 'chest',
      bag: 'chest',
      stack: 99,
      icon,
      key: [key, 1],
      ways,
      holds: [[99, round(minutes * goldOfMinute(level))], ...extra],
      finds: [
        [piecesOf(quality, tier), 1, 9],
        [piecesOf(better, tier), 1, 1],
      ],
    });
  });

/** A box for every tenth level, the reason to look forward to it. */
const levelGifts: Thing[] = range(0, 19).map((i) => {
  // Levels 10 to 200 on ids 1680 to 1699. The looks change at `i` 5 and 12, which are levels 60
  // and 130.
  const level = (i + 1) * 10;
  return thing(1680 + i, `${level}级成长礼盒`, i < 5 ? 3 : i < 12 ? 4 : 5, '恭喜长大！打开看看里面有什么。', {
    type: 'chest',
    bag: 'chest',
    stack: 1,
    icon: i < 5 ? 547 : i < 12 ? 546 : 548,
    level,
    holds: [
      [99, round(15 * goldOfMinute(level))],
      [200, 50 + i * 20],
      [18, 50 + i * 30],
      [19, 5 + i * 5],
      // Pets come later than the first boxes.
      level < levelOf('openTrump') ? [31, 2] : [1807, 1 + Math.floor(i / 4)],
    ],
  });
});

/**
 * A box without key, level or source; whoever needs one of these spreads the result and adds it,
 * as 6001 does with `ways`. With `choice` the entries of `holds` are alternatives to pick from,
 * not a sum.
 */
const box = (
  id: number,
  name: string,
  color: number,
  icon: number,
  note: string,
  holds: Thing['holds'],
  choice?: boolean,
) => thing(id, name, color, note, { type: 'chest', bag: 'chest', stack: 99, icon, holds, choice });

const others: Thing[] = [
  box(1422, '光明王宝箱', 6, 545, '世界BOSS第一名的奖励。', [
    [39, 60],
    [52, 40],
    [1551, 10],
  ]),
  box(1421, '光明将宝箱', 5, 544, '世界BOSS第二名的奖励。', [
    [39, 40],
    [52, 25],
    [1551, 6],
  ]),
  box(1840, '光明士宝箱', 5, 543, '世界BOSS第三名的奖励。', [
    [39, 30],
    [52, 18],
    [1551, 4],
  ]),
  box(5000, '世界BOSS宝箱', 4, 544, '参与过的人都有份。', [
    [39, 10],
    [52, 8],
    [200, 100],
  ]),
  {
    ...box(6001, '特制称号盒', 5, 548, '世界BOSS掉下来的盒子，装满了强化称号的材料。', [
      [52, 30],
      [1_400_003, 2],
    ]),
    ways: ['worldBoss'],
  },
  box(100304, '海藻宝箱', 3, 541, '钓上来的箱子，有海的味道。', [
    [99, 50_000],
    [100306, 5],
    [18, 50],
  ]),
  box(100305, '珊瑚宝箱', 5, 543, '大鱼也没舍得吞下去的箱子。', [
    [200, 25],
    [100307, 3],
    [19, 30],
  ]),
  box(1300012, '彩蛋', 5, 554, '遗迹争夺战里滚来滚去的彩蛋。', [
    [200, 50],
    [2005, 100],
  ]),
  box(1300013, '金蛋', 5, 554, '比彩蛋沉得多，摇一摇还会响。', [
    [200, 120],
    [2005, 200],
  ]),
  box(11210, '冒险家补给箱', 5, 541, '佣兵们从洞窟深处扛回来的。', [
    [1807, 3],
    [1551, 2],
    [19, 60],
  ]),
  box(218000, '王国珍藏箱', 6, 545, '佣兵最得意的战利品。', [
    [1807, 10],
    [39, 50],
    [200, 500],
  ]),
  box(
    1501,
    '新手自选武器箱',
    4,
    546,
    '请挑一件顺手的，它会陪你很久。',
    [1, 2, 3, 4].map((job) => [pieceId(4, job, 0, 2), 1] as const),
    true,
  ),
];

/**
 * No pet lies in two eggs. 2009000 is in none of them, as the stages give it as a gift.
 */
const eggs: Thing[] = [
  box(
    1979,
    '普通宠物蛋',
    2,
    551,
    '里面有轻轻的呼噜声。',
    [
      [2001000, 1],
      [2002000, 1],
      [2013000, 1],
      [2014000, 1],
    ],
    true,
  ),
  box(
    1980,
    '稀有宠物蛋',
    3,
    552,
    '抱着很暖和。',
    [
      [2003000, 1],
      [2005000, 1],
      [2006000, 1],
      [2007000, 1],
    ],
    true,
  ),
  box(
    1981,
    '史诗宠物蛋',
    4,
    553,
    '蛋壳上有星星在转。',
    [
      [2004000, 1],
      [2008000, 1],
      [2010000, 1],
      [2011000, 1],
    ],
    true,
  ),
  box(
    1982,
    '传说宠物蛋',
    5,
    554,
    '它好像在听你说话。',
    [
      [2012000, 1],
      [2015000, 1],
      [2016000, 1],
    ],
    true,
  ),
];

/** The red envelopes of guilds, from the smallest. */
export const ENVELOPES = [43_301, 43_302, 43_303] as const;

/**
 * Each envelope holds three times as much as the one before: 30, 90 and 270 diamonds. `i` also
 * picks id and icon, so the names must stay in the order of `ENVELOPES`.
 */
const envelopes = (['小红包', '大红包', '鸿运红包'] as const).map((name, i) =>
  box(ENVELOPES[i], name, 3 + i, [541, 544, 543][i], '行会里有人请客，见者有份。', [
    [200, 30 * 3 ** i],
    [18, 40 * 3 ** i],
    [99, 50_000 * 3 ** i],
  ]),
);

/**
 * Name, item id and count. The position makes the id of the box, so a new row belongs at the end;
 * further up it would shift the ids of all rows behind it.
 */
const SPOILS = [
  ['传承精华', 39, 20],
  ['声望羽毛', 52, 15],
  ['神圣金属', 19, 100],
  ['金钥匙', 1551, 5],
  ['皇家猫粮', 1807, 5],
  ['钻石', 200, 500],
] as const;

/** What a guild war leaves to be shared out. Chairmen choose among the names, so those tell how much is inside. */
export const WAR_SPOILS = SPOILS.map((_, i) => [43_401 + i, 1] as const);

/**
 * The item's own id serves as the icon, so a box looks like what it holds.
 */
const warSpoils = SPOILS.map(([name, id, count], i) =>
  box(WAR_SPOILS[i][0], `${name}×${count}`, 5, id, '遗迹争夺战的战利品，由会长分给大家。', [[id, count]]),
);

/** The prizes of the opening week, from the first place on. Its ranking shows no counts, so the boxes tell them. */
const PRIZES = [
  ['冠军', 6, 545],
  ['亚军', 5, 544],
  ['季军', 5, 543],
  ['十强', 4, 542],
  ['新秀', 3, 541],
] as const;
/**
 * Places count from 0, so the winner's box is 43501 and the last 43505.
 */
export const WEEK_PRIZES = PRIZES.map((_, place) => 43_501 + place);

const weekPrizes = PRIZES.map(([name, color, icon], place) => {
  // The first place gets 500, 5 and 300, the fifth 180, 1 and 100. A sixth would come down to no
  // keys at all.
  const [diamonds, keys, metal] = [500 - place * 80, 5 - place, 300 - place * 50];
  // Text and contents use the same numbers and so cannot drift apart.
  const note = `打开后获得${diamonds}钻石、${keys}把金钥匙和${metal}块神圣金属。第一周的纪念。`;
  return box(WEEK_PRIZES[place], `七日${name}宝箱`, color, icon, note, [
    [200, diamonds],
    [1551, keys],
    [19, metal],
  ]);
});

/** What unlocked halidoms open, with the number that it takes. Saving up for a better one pays. */
export const HALIDOM_BOXES = [
  { id: 6011, keys: 1, name: '青空圣物宝箱', color: 3, icon: 542, share: 1 },
  { id: 6012, keys: 2, name: '紫晶圣物宝箱', color: 4, icon: 544, share: 2.2 },
  { id: 6013, keys: 3, name: '鎏金圣物宝箱', color: 5, icon: 543, share: 3.6 },
  { id: 6014, keys: 5, name: '蔷薇圣物宝箱', color: 6, icon: 545, share: 7 },
] as const;

/**
 * A share of 2.2 gives 110 diamonds and 11 of each of the next two. Per key the shares are 1, 1.1,
 * 1.2 and 1.4, which is why saving pays. The extra material starts with three keys: one piece
 * there, three pieces for five keys.
 */
const halidomBoxes = HALIDOM_BOXES.map(({ id, keys, name, color, icon, share }) =>
  box(id, name, color, icon, '只有神圣钥匙才打得开。', [
    [200, Math.round(50 * share)],
    [39, Math.round(5 * share)],
    [52, Math.round(5 * share)],
    ...(keys > 2 ? [[1_400_003, keys - 2] as const] : []),
  ]),
);

/**
 * Boxes of this module get their rows only through this list. Without its line here a group would
 * still export its ids, but they would lead to no row from here.
 */
export const chests: Tables = thingTables([
  ...CHAINS.flatMap(chain),
  ...levelGifts,
  ...others,
  ...eggs,
  ...envelopes,
  ...warSpoils,
  ...weekPrizes,
  ...halidomBoxes,
]);
